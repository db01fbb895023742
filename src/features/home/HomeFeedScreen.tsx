import { type ReadonlySignal, type Signal, useComputed, useSignal } from "@preact/signals-react";
import { useSharedValue } from "react-native-reanimated";
import { PageType } from "@/core/currentPage/pageType";
import { Feed } from "@/features/feed/list/Feed";
import { DEFAULT_FEED_KIND_VARIANT } from "@/features/feed/prefetch";
import { DYNAMIC_CARD_SPACING } from "@/features/feed/sizes/stickyFeed";
import { PromotionsScreenHeaderAnimationProvider } from "@/features/promotions/headerAnimation";
import { PromotionsScreenHeaderWrapper } from "@/features/promotions/PromotionsScreenHeaderWrapper";
import { BORDER_RADIUS } from "@/features/shopping-event/banner/BannerBackground";
import {
  HomeHeaderAnimationProvider,
  useHomeHeaderAnimation,
} from "@/features/shopping-event/banner/headerAnimation";
import { ShoppingEventBannerCollapsed } from "@/features/shopping-event/banner/ShoppingEventBannerCollapsed";
import { BaseLayout } from "@/navigation/chrome/BaseLayout";
import { useDarkModeEnabled } from "@/navigation/tabs/switches";
import { useReactivePerformanceMeasurePropsSignal } from "@/observability/screens/usePerformanceMeasureProps";
import { Box } from "@/shared/components/box/Box";
import { Spacing } from "@/shared/components/theme/sizes";
import { AppThemeProvider } from "@/shared/components/theme/theme";
import { TovoCashExpirationReminder } from "@/shop/rewards/TovoCashExpirationReminder";
import { RefetchOnActivityAndFocus } from "./data/RefetchOnActivityAndFocus";
import { HomeFeedHeader, SPACE_UNDER_BANNER } from "./header/HomeFeedHeader";
import { HomeFeedTopNavBar } from "./header/HomeFeedTopNavBar";
import { useFeedHeaderOffset } from "./header/useFeedHeaderOffset";
import { HomeFeedNotificationStack } from "./notices/HomeFeedNotificationStack";
import { HomeFeedScreenPopups } from "./popups/HomeFeedScreenPopups";
import { HomeFeedLoadMoreComponent } from "./skeletons/HomeFeedLoadMoreComponent";
import { StickyFeed } from "./sticky/StickyFeed";
import { useHomeFeed } from "./useHomeFeed";
import { useHomeLayout } from "./useHomeLayout";

/** What a shopper sees first: the feed that the server has put together for them. */
export const HomeFeedScreen = () => (
  <AppThemeProvider forceTheme={useDarkModeEnabled().isDarkModeEnabled ? "dark" : undefined}>
    <HomeHeaderAnimationProvider>
      <PromotionsScreenHeaderAnimationProvider>
        <HomeFeed />
      </PromotionsScreenHeaderAnimationProvider>
    </HomeHeaderAnimationProvider>
  </AppThemeProvider>
);

function HomeFeed() {
  const home = useHomeFeed();
  const {
    scrollOffset,
    hasOrderTrackingSection,
    isShown,
    areNoticesKnown,
    isBannerEnabled,
    isHeaderPlaced,
    promotion,
    ...feed
  } = home;
  const topBannerEnabled = isBannerEnabled.value;
  const { refetch, fetchMore } = feed.queryActions;
  const { hasQuickLinks, isSticky, Placeholder } = useHomeLayout();
  const { promotionsScreenHeader, promotionHandle } = promotion;
  const hasPromotion = !!promotionsScreenHeader.value;
  const atBottom = useSharedValue(false);
  const offset = useFeedHeaderOffset({
    promotionsScreenHeaderEnabled: useComputed(() => !!promotionsScreenHeader.value),
    shoppingEventBannerEnabled: topBannerEnabled,
  });
  const measured = useReactivePerformanceMeasurePropsSignal({
    interactive: feed.interactive,
    error: feed.error,
    variant: DEFAULT_FEED_KIND_VARIANT,
  });
  const noticesHeight = useSignal(0);
  const spaceUnderBanner = SPACE_UNDER_BANNER + (hasQuickLinks ? BORDER_RADIUS : 0);
  const feedProps = {
    ...feed,
    pageType: PageType.TovoHome,
    // Higher than in other feeds: the first picture has no row that begins below the screen.
    estimatedItemSize: 300,
    scrollY: scrollOffset,
    atBottom,
    refreshing: feed.refetching,
    onRefresh: refetch,
    onEndReached: fetchMore,
    dynamicHeightsEnabled: isSticky,
    containerTopPadding: offset.containerTopPadding.value,
    spinnerTopOffset: offset.spinnerTopOffset.value,
    headerComponent: (
      <AboveTheFeed
        spaceUnderBanner={hasPromotion ? undefined : spaceUnderBanner}
        noticesHeight={noticesHeight}
        areNoticesKnown={areNoticesKnown}
        isFeedShown={isShown}
      />
    ),
    loadingComponent: <Placeholder />,
    ListFooterComponent: (
      <HomeFeedLoadMoreComponent loadingMore={feed.loadingMore} dynamicHeightsEnabled={isSticky} />
    ),
  };

  return (
    <BaseLayout
      screenName={PageType.TovoHome}
      performanceMeasurePropsSignal={measured}
      renderAfterInteraction={false}
    >
      <PromotionsScreenHeaderWrapper
        scrollY={scrollOffset}
        atBottom={atBottom}
        promotionsScreenHeader={promotionsScreenHeader.value}
        promotionHandle={promotionHandle.value}
        pageType={PageType.TovoHome}
      >
        {isSticky ? (
          <StickyFeed
            {...feedProps}
            hasOrderTrackingSection={hasOrderTrackingSection}
            heightAbove={noticesHeight}
          />
        ) : (
          <Feed {...feedProps} />
        )}
        <ShoppingEventBannerCollapsed
          isEnabled={topBannerEnabled}
          isFeedShown={isShown}
          scrollY={scrollOffset}
          scrollTo={isSticky ? undefined : (to, animated) => feed.listRef.current?.scrollTo(to, animated)}
          networkStatus={feed.networkStatus}
        />
        {hasQuickLinks ? (
          <HomeFeedTopNavBar
            isLoading={feed.loading.value}
            scrollY={scrollOffset}
            quickLinks={feed.feed.value?.quickLinks ?? []}
            ignoreSafeArea={topBannerEnabled || hasPromotion}
            fallbackTopPadding={hasPromotion ? Spacing["space-16"] : BORDER_RADIUS + Spacing["space-8"]}
          />
        ) : (
          <HomeFeedHeader
            scrollY={scrollOffset}
            topBannerEnabled={topBannerEnabled}
            isPlaced={isHeaderPlaced.value}
            onLogoPress={() => feed.listRef.current?.scrollToTop()}
          />
        )}
      </PromotionsScreenHeaderWrapper>
      <RefetchOnActivityAndFocus refetch={refetch} scrollOffset={scrollOffset} />
      <HomeFeedScreenPopups />
    </BaseLayout>
  );
}

interface AboveTheFeedProps {
  spaceUnderBanner?: number;
  /** Gets how high the notices are, in points. */
  noticesHeight: Signal<number>;
  areNoticesKnown: Signal<boolean>;
  isFeedShown: ReadonlySignal<boolean>;
}

/**
 * Room for the event's banner, which floats over the feed, and what the app has to tell the user. A promotion's header
 * leaves that room itself.
 */
function AboveTheFeed({ spaceUnderBanner, noticesHeight, areNoticesKnown, isFeedShown }: AboveTheFeedProps) {
  const { hasQuickLinks, isSticky } = useHomeLayout();
  const margin = isSticky ? DYNAMIC_CARD_SPACING : "space-20";
  const height = useHomeHeaderAnimation().bannerHeight.value;
  const room = spaceUnderBanner === undefined || height === 0 ? 0 : height + spaceUnderBanner;
  return (
    <Box style={{ paddingTop: room }}>
      <Box
        // The banner still moves them.
        opacity={isFeedShown.value ? 1 : 0}
        onLayout={({ nativeEvent }) => {
          noticesHeight.value = nativeEvent.layout.height;
        }}
      >
        <HomeFeedNotificationStack areKnown={areNoticesKnown} isFeedShown={isFeedShown} />
        {hasQuickLinks && (
          <TovoCashExpirationReminder
            isPageShown={isFeedShown}
            marginHorizontal={margin}
            marginBottom={margin}
          />
        )}
      </Box>
    </Box>
  );
}
