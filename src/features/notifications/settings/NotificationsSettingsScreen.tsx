import { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import { ScrollableLayout } from "@/navigation/chrome/ScrollableLayout";
import { useQuery } from "@/network/hooks/useQuery";
import { usePerformanceMeasureProps } from "@/observability/screens/usePerformanceMeasureProps";
import { QueryErrorView } from "@/shared/components/error-views/QueryErrorView";
import { SettingsItem, SettingsItemType } from "@/shared/components/forms/SettingsItem";
import { VStack } from "@/shared/components/layout/Stack";
import { FullscreenSpinner } from "@/shared/components/small-views/FullscreenSpinner";
import { Spacing } from "@/shared/components/theme/sizes";
import { NotificationsOffBanner } from "./NotificationsOffBanner";
import { NotificationSubscriptionsDocument } from "./notificationsSettings.generated";
import { useMapSubscriptionSettings } from "./useMapSubscriptionSettings";
import { useSubscriptionUpdate } from "./useSubscriptionUpdate";

/** Which kinds of notifications the user wants. */
export function NotificationsSettingsScreen() {
  const { data, error, loading, networkStatus, refetch } = useQuery(NotificationSubscriptionsDocument, {
    fetchPolicy: "cache-and-network",
    useDefaultErrorHandling: false,
  });
  const subscriptions = useMapSubscriptionSettings(data?.notificationSubscriptions);
  const update = useSubscriptionUpdate();
  return (
    <ScrollableLayout
      screenName={PageType.Notifications}
      performanceMeasureProps={usePerformanceMeasureProps({
        interactiveData: !!subscriptions,
        networkStatus,
        error,
      })}
      headerOptions={{ title: t("Notifications.Settings.Title") }}
      contentContainerStyle={{ paddingTop: Spacing["space-16"] }}
      loading={loading && !subscriptions}
      LoadingComponent={<FullscreenSpinner />}
    >
      {subscriptions ? (
        <VStack gap="space-24">
          <NotificationsOffBanner />
          {subscriptions.settings.map(({ type, ...setting }) => (
            <SettingsItem key={type} {...setting} id={type} type={SettingsItemType.toggle} onPress={update} />
          ))}
        </VStack>
      ) : (
        <QueryErrorView refetch={refetch} />
      )}
    </ScrollableLayout>
  );
}
