import { useRoute } from "@react-navigation/native";
import { useLayoutEffect, useMemo, useState } from "react";
import { useAnimatedReaction, useSharedValue } from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import { PageType } from "@/core/currentPage/pageType";
import { useEventBusConsumer } from "@/core/eventBus";
import { t } from "@/core/i18n/translator";
import { useOnValueChange } from "@/core/state/hooks";
import { Feed } from "@/features/feed/list/Feed";
import { useFeedScreen } from "@/features/feed/screens/useFeedScreen";
import { useNavigateAutoImportOrders } from "@/features/order-import/connect/useNavigateAutoImportOrders";
import { BaseLayout } from "@/navigation/chrome/BaseLayout";
import { useSetHeaderActions } from "@/navigation/chrome/useSetHeaderActions";
import type { PageParams } from "@/navigation/pageViews/getPageViewConfig";
import { useReportPageViewOnLoad } from "@/navigation/pageViews/useReportPageViewOnLoad";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { useAuthentication } from "@/network/session/authentication";
import { HEADER_HEIGHT } from "@/shared/components/layout/metrics";
import { LargeTitle } from "@/shared/components/small-views/LargeTitle";
import { TrackingEmptyViewFeedProvider } from "./TrackingEmptyViewFeedProvider";
import { TrackingScreenSkeleton } from "./TrackingScreenSkeleton";
import { TRACKING_FEED_ID, TRACKING_FEED_PAGE_SIZE } from "./trackingFeed";
import { useHeroHeaderOptions } from "./useHeroHeaderOptions";
import { ORDER_TRACKING_EVENT_IDS } from "./useOrderTrackingSection";
import { useRenewForNewOrders } from "./useRenewForNewOrders";
import { useTrackingTabMenuSheet } from "./useTrackingTabMenuSheet";

const EVENT_IDS = [...ORDER_TRACKING_EVENT_IDS, "account_added", "buyer_token_processed"] as const;

/** The orders tab as a feed: what is on its way, each package large, and what goes with it. */
export function TrackingScreen() {
  const { feedProps, measured } = useFeedScreen({
    id: TRACKING_FEED_ID,
    initialPageSize: TRACKING_FEED_PAGE_SIZE,
    pageType: PageType.TrackingTab,
  });
  useEventBusConsumer({ eventIds: EVENT_IDS, observer: () => feedProps.onRefresh() });
  useRenewForNewOrders(feedProps.queryActions.renew);
  const { isGuestUser } = useAuthentication();
  // A guest who signs in has other orders.
  useOnValueChange(isGuestUser.value, (isGuest) => !isGuest && void feedProps.onRefresh());
  const scrollY = useSharedValue(0);
  useTrackingPageView();
  useTrackingHeader(scrollY);
  return (
    <BaseLayout screenName={PageType.TrackingTab} performanceMeasurePropsSignal={measured}>
      <TrackingEmptyViewFeedProvider sections={feedProps.sections}>
        <Feed
          {...feedProps}
          scrollY={scrollY}
          containerTopPadding={0}
          headerComponent={<LargeTitle title={t("TrackingScreen.Title")} />}
          loadingComponent={<TrackingScreenSkeleton />}
        />
      </TrackingEmptyViewFeedProvider>
    </BaseLayout>
  );
}

function useTrackingPageView() {
  const navigation = useTovoNavigation();
  const { pageType } = (useRoute().params ?? {}) as PageParams;
  useReportPageViewOnLoad(PageType.TrackingTab);
  // The route is also that of the orders list, and names the page when the user comes back. Whoever leads to it anew,
  // as a link does, gives it the list's name again.
  useLayoutEffect(() => {
    if (pageType !== PageType.TrackingTab) navigation.setParams({ pageType: PageType.TrackingTab });
  }, [navigation, pageType]);
}

/** Its title comes as the large one scrolls away. */
function useTrackingHeader(scrollY: { get: () => number }) {
  const navigation = useTovoNavigation();
  const { accounts } = useAuthentication();
  const { navigateAutoImportOrders } = useNavigateAutoImportOrders();
  const openMenu = useTrackingTabMenuSheet({
    navigateToAccounts: navigateAutoImportOrders,
    isConnectAccountsDisabled: !accounts.value,
  });
  const { visible, noTitleOnlyButtons } = useHeroHeaderOptions();
  const [hasScrolled, setScrolled] = useState(false);
  useAnimatedReaction(
    () => scrollY.get() > HEADER_HEIGHT,
    (isNow, before) => {
      if (isNow !== (before ?? false)) scheduleOnRN(setScrolled, isNow);
    },
  );

  useLayoutEffect(() => {
    const look = hasScrolled ? { title: t("TrackingScreen.Title"), ...visible } : noTitleOnlyButtons;
    navigation.setOptions({ headerShown: true, ...look });
  }, [navigation, hasScrolled, visible, noTitleOnlyButtons]);
  useSetHeaderActions({
    rightActions: useMemo(
      () => [
        { icon: "overflow", accessibilityLabel: t("TrackingScreen.MoreOptions"), onPress: openMenu } as const,
      ],
      [openMenu],
    ),
  });
}
