import { useState } from "react";
import { StyleSheet } from "react-native";
import {
  interpolate,
  type SharedValue,
  useAnimatedReaction,
  useAnimatedStyle,
  useDerivedValue,
  useSharedValue,
  withTiming,
} from "react-native-reanimated";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { scheduleOnRN } from "react-native-worklets";
import { PageType } from "@/core/currentPage/pageType";
import { hideFromAccessibility } from "@/core/lib/hideFromAccessibility";
import { Feed } from "@/features/feed/list/Feed";
import { ErrorPage } from "@/features/feed/placeholders/ErrorPage";
import { FakeInput } from "@/features/search/FakeInput";
import { FullScreenTypeahead } from "@/features/search/FullScreenTypeahead";
import { BORDER_RADIUS } from "@/features/shopping-event/banner/BannerBackground";
import { ShoppingEventBanner } from "@/features/shopping-event/banner/ShoppingEventBanner";
import { useShoppingEvent } from "@/features/shopping-event/useShoppingEvent";
import { BaseLayout } from "@/navigation/chrome/BaseLayout";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { CategoryScreenLoadingPlaceholder } from "./CategoryScreenLoadingPlaceholder";
import { ShoppingEventFeedStickyHeader } from "./ShoppingEventFeedStickyHeader";
import { useCategoryFeed } from "./useCategoryFeed";

/** The categories while a shopping event runs: its banner, then the search input, which stays in sight. */
export function CategoryFeedUnderBanner() {
  const { feedProps, measured } = useCategoryFeed();
  const { shoppingEvent } = useShoppingEvent();
  const { top } = useSafeAreaInsets();
  const [isSearching, setIsSearching] = useState(false);
  const openSearch = () => setIsSearching(true);

  const scrollY = useSharedValue(0);
  const bannerHeight = useSharedValue(0);
  const searchInputOffset = useSharedValue(0);
  const showStickyTypeahead = useDerivedValue(
    () => searchInputOffset.get() > 0 && scrollY.get() > searchInputOffset.get() - top,
  );
  const [isBannerScrolledOver, setIsBannerScrolledOver] = useState(false);
  useAnimatedReaction(
    () => showStickyTypeahead.get(),
    (isOver, wasOver) => isOver !== (wasOver ?? false) && scheduleOnRN(setIsBannerScrolledOver, isOver),
  );
  const banner = useStretchedStyle(scrollY, bannerHeight);
  const room = useRoomFor(bannerHeight);
  // The banner would still push it down, from under a finger.
  const feed = useAnimatedStyle(() => ({ opacity: room.get() > 0 ? 1 : 0 }));
  const stickyInput = useAnimatedStyle(() => ({
    opacity: showStickyTypeahead.get() ? 1 : 0,
    pointerEvents: showStickyTypeahead.get() ? "auto" : "none",
  }));
  const behindStatusBar = useAnimatedStyle(() => {
    const end = searchInputOffset.get() - top;
    return { opacity: end > 0 ? interpolate(scrollY.get(), [end - BORDER_RADIUS, end], [0, 1], "clamp") : 0 };
  });

  const isLoading = feedProps.loading.value;
  return (
    <BaseLayout screenName={PageType.Category} performanceMeasurePropsSignal={measured}>
      {/* Under the list, so that the user can scroll from anywhere. */}
      <ReanimatedBox style={[styles.atTop, banner]}>
        {shoppingEvent && (
          <ShoppingEventBanner
            expanded
            shoppingEvent={shoppingEvent}
            isBannerScrolledOver={isBannerScrolledOver}
            setBannerHeight={(height) => bannerHeight.set(height)}
          />
        )}
      </ReanimatedBox>
      <ReanimatedBox flex={1} style={feed}>
        <Feed
          {...feedProps}
          scrollY={scrollY}
          removeHeaderPadding
          spinnerTopOffset={top}
          ListHeaderComponentStyle={styles.header}
          headerComponent={
            <ShoppingEventFeedStickyHeader
              room={room}
              scrollY={scrollY}
              searchInputOffset={searchInputOffset}
              showStickyTypeahead={showStickyTypeahead}
              loading={isLoading}
              onFakeInputPress={openSearch}
            />
          }
          loadingComponent={<CategoryScreenLoadingPlaceholder />}
          errorComponent={
            <ErrorPage
              autoHeight
              paddingTop="space-32"
              feedId={feedProps.feedId}
              onCTAPress={feedProps.queryActions.refetch}
            />
          }
        />
      </ReanimatedBox>
      <ReanimatedBox
        backgroundColor="bg-fill"
        pointerEvents="none"
        style={[styles.atTop, { height: top }, behindStatusBar]}
      />
      {!isLoading && (
        <ReanimatedBox
          backgroundColor="bg-fill"
          style={[styles.atTop, { paddingTop: top }, stickyInput]}
          {...hideFromAccessibility(!isBannerScrolledOver)}
        >
          <FakeInput onPress={openSearch} />
        </ReanimatedBox>
      )}
      {isSearching && <FullScreenTypeahead onCancel={() => setIsSearching(false)} />}
    </BaseLayout>
  );
}

/** The first height is there at once, later ones come gently. */
function useRoomFor(bannerHeight: SharedValue<number>) {
  const height = useSharedValue(0);
  useAnimatedReaction(
    () => bannerHeight.get(),
    (next, previous) => {
      if (next === previous) return;
      height.set(previous && height.get() > 0 ? withTiming(next, { duration: 300 }) : next);
    },
  );
  return height;
}

/** Leaves with the content. Where the list can be pulled down, the banner grows with it. */
function useStretchedStyle(scrollY: SharedValue<number>, height: SharedValue<number>) {
  return useAnimatedStyle(() => {
    const pulled = Math.max(0, -scrollY.get());
    const scale = height.get() > 0 ? 1 + pulled / height.get() : 1;
    return { transform: [{ translateY: pulled ? pulled / 2 : -scrollY.get() }, { scale }] };
  });
}

const styles = StyleSheet.create({
  atTop: { position: "absolute", top: 0, left: 0, right: 0 },
  // The giveaway's toast leaves the header.
  header: { zIndex: 1 },
});
