import { useState } from "react";
import { useAnimatedReaction, useDerivedValue, useSharedValue } from "react-native-reanimated";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { scheduleOnRN } from "react-native-worklets";
import { FeatureFlag } from "@/core/flags/ids";
import { useFeatureFlag } from "@/core/flags/useFeatureFlag";
import { Feed, type FeedProps } from "@/features/feed/list/Feed";
import { FakeInput } from "@/features/search/FakeInput";
import { FullScreenTypeahead } from "@/features/search/FullScreenTypeahead";
import type { ShoppingEvent } from "@/features/shopping-event/shoppingEvent";
import { useDynamicBottomTabBar } from "@/navigation/tabs/switches";
import { Box } from "@/shared/components/box/Box";
import { HEADER_HEIGHT } from "@/shared/components/layout/metrics";
import { FocusAwareStatusBar } from "@/shared/components/theme/FocusAwareStatusBar";
import { useTheme } from "@/shared/components/theme/theme";
import { PinnedSearchBar } from "./PinnedSearchBar";
import { ShoppingEventHeader } from "./ShoppingEventHeader";
import { ShoppingEventNavigationHeader } from "./ShoppingEventNavigationHeader";

interface Props extends Omit<FeedProps, "headerComponent" | "scrollY"> {
  /** It stands above the feed. Without one the feed stands alone. */
  shoppingEvent: ShoppingEvent | undefined;
}

/** A shopping event's feed. Once the event has left the screen, its title and the search input stay at the top. */
export function FeedWithShoppingEvent({ shoppingEvent, ...feed }: Props) {
  const { barStyle } = useTheme();
  const { isEnabled: hasDynamicTabBar } = useDynamicBottomTabBar();
  const isHolidaySale = useFeatureFlag(FeatureFlag.HolidaySale2025, { valueIfUninitialized: false });
  const [isSearching, setIsSearching] = useState(false);
  const openSearch = () => setIsSearching(true);

  const scrollY = useSharedValue(0);
  const headerHeight = useSharedValue(0);
  const searchBarHeight = useSharedValue(0);
  const isPinned = useDerivedValue(() => {
    const isMeasured = headerHeight.get() > 0 && searchBarHeight.get() > 0;
    return isMeasured && scrollY.get() > headerHeight.get() - searchBarHeight.get();
  });

  const { top } = useSafeAreaInsets();
  const navigationHeight = useSharedValue(top + HEADER_HEIGHT);
  // Far down until it is measured, or the header would show the title for a moment.
  const titlePosition = useSharedValue(shoppingEvent ? Number.MAX_VALUE : 0);
  const isTitleInFeed = useDerivedValue(() => titlePosition.get() - scrollY.get() > navigationHeight.get());
  const [isOnPicture, setIsOnPicture] = useState(!!shoppingEvent);
  useAnimatedReaction(
    () => isTitleInFeed.get(),
    (isInFeed, wasInFeed) => isInFeed !== wasInFeed && scheduleOnRN(setIsOnPicture, isInFeed),
  );
  const isFestive = isOnPicture || isHolidaySale;

  return (
    <Box flex={1}>
      <FocusAwareStatusBar animated barStyle={isFestive ? "light-content" : barStyle} />
      <Feed
        {...feed}
        scrollY={scrollY}
        removeHeaderPadding
        headerComponent={
          <Box onLayout={({ nativeEvent }) => headerHeight.set(nativeEvent.layout.height)}>
            {shoppingEvent ? (
              <Box onLayout={({ nativeEvent }) => titlePosition.set(nativeEvent.layout.height)}>
                <ShoppingEventHeader shoppingEvent={shoppingEvent} />
              </Box>
            ) : (
              <Box height={top + HEADER_HEIGHT} />
            )}
            {!hasDynamicTabBar && (
              <Box
                paddingBottom="space-8"
                onLayout={({ nativeEvent }) => searchBarHeight.set(nativeEvent.layout.height)}
              >
                <FakeInput onPress={openSearch} />
              </Box>
            )}
          </Box>
        }
      />
      {!hasDynamicTabBar && !isHolidaySale && (
        <PinnedSearchBar
          isPinned={isPinned}
          top={navigationHeight}
          height={searchBarHeight}
          onPress={openSearch}
        />
      )}
      <ShoppingEventNavigationHeader
        title={shoppingEvent?.texts?.bannerTitle}
        isTitleInFeed={isTitleInFeed}
        isFestive={isFestive}
        setHeight={(height) => navigationHeight.set(height)}
      />
      {isSearching && <FullScreenTypeahead onCancel={() => setIsSearching(false)} />}
    </Box>
  );
}
