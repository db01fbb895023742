import { Platform } from "react-native";
import { useDataPrivacySettings } from "@/analytics/consent";
import { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import { ScrollableLayout } from "@/navigation/chrome/ScrollableLayout";
import { useQuery } from "@/network/hooks/useQuery";
import { QueryErrorView } from "@/shared/components/error-views/QueryErrorView";
import { SettingsItemType } from "@/shared/components/forms/SettingsItem";
import { SettingsSectionItem } from "@/shared/components/forms/SettingsSectionItem";
import { SettingsToggleItem } from "@/shared/components/forms/SettingsToggleItem";
import { VStack } from "@/shared/components/layout/Stack";
import { FullscreenSpinner } from "@/shared/components/small-views/FullscreenSpinner";
import { Spacing } from "@/shared/components/theme/sizes";
import { UserPrivacySettingsQueryDocument } from "./privacy.generated";
import { type DataPrivacyItem, useDataPrivacyItems } from "./useDataPrivacyItems";

/** What the app and its partners may do with what they know of the user. */
export function DataPrivacyScreen() {
  const items = useDataPrivacyItems();
  // The answer comes with the context. It is asked for anew, since much of it is changed elsewhere.
  const isKnown = useDataPrivacySettings().dataSharingOptOutStatus !== undefined;
  const { data, error, refetch } = useQuery(UserPrivacySettingsQueryDocument, {
    fetchPolicy: "cache-and-network",
    useDefaultErrorHandling: false,
  });

  return (
    <ScrollableLayout
      screenName={PageType.AccountSettings}
      headerOptions={{ title: t("Account.DataPrivacy.Title") }}
      contentContainerStyle={{ paddingTop: Spacing["space-16"] }}
      // The server may have nothing to tell.
      loading={!isKnown && !error && data?.userPrivacySettings !== null}
      LoadingComponent={<FullscreenSpinner />}
    >
      {isKnown ? (
        <VStack testID="DATA_PRIVACY_LIST" gap="space-24" marginBottom="space-8">
          {items.map((item) => (
            <Row key={item.title} {...item} />
          ))}
        </VStack>
      ) : (
        <QueryErrorView refetch={refetch} />
      )}
    </ScrollableLayout>
  );
}

function Row(item: DataPrivacyItem) {
  if (item.type === SettingsItemType.section) {
    const { title, description, onTapHandler } = item;
    return <SettingsSectionItem label={title} description={description} canNavigate onPress={onTapHandler} />;
  }
  const { type: _, title, onTapHandler, ...row } = item;
  return (
    <SettingsToggleItem
      {...row}
      label={title}
      // For the link in the description. In a browser one press would reach both the row and its switch.
      pointerEvents={Platform.OS === "web" ? "none" : "auto"}
      onPress={onTapHandler}
    />
  );
}
