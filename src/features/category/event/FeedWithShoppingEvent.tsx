import { useState } from "react";
import { useAnimatedReaction, useDerivedValue, useSharedValue } from "react-native-reanimated";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { scheduleOnRN } from "react-native-worklets";
import { FeatureFlag } from "@/core/flags/ids";
import { useFeatureFlag } from "@/core/flags/useFeatureFlag";
import { Feed, type FeedProps } from "@/features/feed/list/Feed";
import { ErrorPage } from "@/features/feed/placeholders/ErrorPage";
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

  const { top } = useSafeAreaInsets();
  const scrollY = useSharedValue(0);
  const navigationHeight = useSharedValue(top + HEADER_HEIGHT);
  // Far down until it is measured, or the header would show the title for a moment.
  const eventEnd = useSharedValue(Number.MAX_VALUE);
  const isPastEvent = useDerivedValue(() => scrollY.get() > eventEnd.get() - navigationHeight.get());
  const [isOnPicture, setIsOnPicture] = useState(true);
  useAnimatedReaction(
    () => isPastEvent.get(),
    (isPast, wasPast) => isPast !== wasPast && scheduleOnRN(setIsOnPicture, !isPast),
  );
  const isFestive = !!shoppingEvent && (isOnPicture || isHolidaySale);

  return (
    <Box flex={1}>
      <FocusAwareStatusBar animated barStyle={isFestive ? "light-content" : barStyle} />
      <Feed
        {...feed}
        scrollY={scrollY}
        removeHeaderPadding
        // Close below the event, or a small phone shows nothing of it.
        errorComponent={
          <ErrorPage autoHeight paddingTop="space-32" feedId={feed.feedId} onCTAPress={feed.onRefresh} />
        }
        headerComponent={
          <>
            <Box onLayout={({ nativeEvent }) => eventEnd.set(nativeEvent.layout.height)}>
              {shoppingEvent ? (
                <ShoppingEventHeader shoppingEvent={shoppingEvent} />
              ) : (
                <Box height={top + HEADER_HEIGHT} />
              )}
            </Box>
            {!hasDynamicTabBar && (
              <Box paddingBottom="space-8">
                <FakeInput onPress={openSearch} />
              </Box>
            )}
          </>
        }
      />
      {!hasDynamicTabBar && !isHolidaySale && (
        <PinnedSearchBar isPinned={isPastEvent} top={navigationHeight} onPress={openSearch} />
      )}
      <ShoppingEventNavigationHeader
        title={shoppingEvent?.texts?.bannerTitle}
        isPastEvent={isPastEvent}
        isFestive={isFestive}
        setHeight={(height) => navigationHeight.set(height)}
      />
      {isSearching && <FullScreenTypeahead onCancel={() => setIsSearching(false)} />}
    </Box>
  );
}
