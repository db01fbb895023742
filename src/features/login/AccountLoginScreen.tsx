import { ScrollView } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import { PasskeySection } from "@/features/passkeys/list/PasskeySection";
import { BaseLayout } from "@/navigation/chrome/BaseLayout";
import { useBottomTabBarContext } from "@/navigation/tabs/BottomTabBarContext";
import { usePerformanceMeasureProps } from "@/observability/screens/usePerformanceMeasureProps";
import { Box } from "@/shared/components/box/Box";
import { QueryErrorView } from "@/shared/components/error-views/QueryErrorView";
import { NavigationHeader } from "@/shared/components/header/NavigationHeader";
import { PlaceholderBox } from "@/shared/components/placeholder/PlaceholderBox";
import { LargeTitle } from "@/shared/components/small-views/LargeTitle";
import { Spacing } from "@/shared/components/theme/sizes";
import { AccountFieldRow } from "./AccountFieldRow";
import { LogOutEverywhere } from "./LogOutEverywhere";
import { useAccountFields } from "./useAccountFields";

/** How the user signs in, and what keeps others from it. */
export function AccountLoginScreen() {
  const { fields, isLoading, hasFailed, retry } = useAccountFields();
  const { bottom } = useSafeAreaInsets();
  const { tabBarHeight } = useBottomTabBarContext();
  const paddingBottom = Math.max(bottom, tabBarHeight) + Spacing["space-24"];

  return (
    <BaseLayout
      screenName={PageType.AccountLogin}
      renderAfterInteraction={false}
      performanceMeasureProps={usePerformanceMeasureProps([!isLoading])}
    >
      <NavigationHeader />
      <ScrollView contentContainerStyle={{ paddingBottom }}>
        <LargeTitle title={t("Account.AccountLogin.Title")} />
        {isLoading ? (
          <FieldPlaceholders />
        ) : hasFailed ? (
          <QueryErrorView refetch={retry} />
        ) : (
          fields.map((field) => <AccountFieldRow key={field.name} {...field} />)
        )}
        <PasskeySection />
        <LogOutEverywhere />
      </ScrollView>
    </BaseLayout>
  );
}

const FieldPlaceholders = () => (
  <Box gap="space-24" paddingHorizontal="screen-margin" paddingVertical="space-12">
    {["email", "name"].map((field) => (
      <Box key={field} gap="space-8">
        <PlaceholderBox isText width={80} height={18} />
        <PlaceholderBox isText width={200} height={16} />
      </Box>
    ))}
  </Box>
);
