import { useMemo } from "react";
import { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import { Feed } from "@/features/feed/list/Feed";
import { useFeedScreen } from "@/features/feed/screens/useFeedScreen";
import { BaseLayout } from "@/navigation/chrome/BaseLayout";
import { ScreenHeader } from "@/navigation/chrome/ScreenHeader";
import { Spacing } from "@/shared/components/theme/sizes";
import { useOpenRemoteMiniFromCache } from "@/shop/minis/remoteMini";

/** All minis, and for those who write one the way to their own. */
export function AccountMinisFeedScreen() {
  const { feedProps, measured } = useFeedScreen({ id: "minis", pageType: PageType.AccountMinisList });
  const { canOpenRemoteMini, openRemoteMini } = useOpenRemoteMiniFromCache();
  const rightActions = useMemo(
    () =>
      canOpenRemoteMini
        ? [
            {
              label: t("Account.MinisList.Development"),
              accessibilityLabel: t("Account.MinisList.DevelopmentA11yLabel"),
              testID: "development-button",
              onPress: () => openRemoteMini(),
            },
          ]
        : undefined,
    [canOpenRemoteMini, openRemoteMini],
  );
  return (
    <>
      <ScreenHeader options={{ title: t("Account.MinisList.Title"), rightActions }} />
      <BaseLayout screenName={PageType.AccountMinisList} performanceMeasurePropsSignal={measured}>
        <Feed {...feedProps} containerTopPadding={Spacing["space-24"]} />
      </BaseLayout>
    </>
  );
}
