import { NetworkStatus } from "@apollo/client";
import { type ReadonlySignal, useSignalEffect } from "@preact/signals-react";
import { useEffect } from "react";
import { StyleSheet } from "react-native";
import { GestureDetector } from "react-native-gesture-handler";
import {
  interpolate,
  type SharedValue,
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from "react-native-reanimated";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { useScreenFocus } from "@/core/currentPage/useScreenFocus";
import { useShoppingEvent } from "@/features/shopping-event/useShoppingEvent";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { BORDER_RADIUS } from "./BannerBackground";
import { heightAfterScroll } from "./bannerHeight";
import { useHomeHeaderAnimation } from "./headerAnimation";
import { ShoppingEventBanner } from "./ShoppingEventBanner";
import { useSwipeThrough } from "./useSwipeThrough";

interface Props {
  /** How far the feed has scrolled. */
  scrollY: SharedValue<number>;
  /** Scrolls the feed, if that may rest anywhere. */
  scrollTo?: (offset: number, animated: boolean) => void;
  isEnabled: boolean;
  /** The feed can be pressed. */
  isFeedShown: ReadonlySignal<boolean>;
  /** Of the feed's query. */
  networkStatus: ReadonlySignal<NetworkStatus>;
}

const REVEAL = { duration: 300 };

/** The event's banner above the home header. It gives way while the feed scrolls down, and the header follows it. */
export function ShoppingEventBannerCollapsed({
  scrollY,
  scrollTo,
  isEnabled,
  isFeedShown,
  networkStatus,
}: Props) {
  const { shoppingEvent } = useShoppingEvent();
  const focus = useScreenFocus();
  const isScreenFocused = useSharedValue(true);
  useSignalEffect(() => isScreenFocused.set(focus.value));
  const { top: topInset } = useSafeAreaInsets();
  const {
    animatedShoppingEventBannerHeight: shownHeight,
    contentShoppingEventBannerHeight: fullHeight,
    bannerHeight,
  } = useHomeHeaderAnimation();
  const isRevealed = useSharedValue(false);
  const swipe = useSwipeThrough(scrollY, scrollTo);
  const isFeedChanging =
    networkStatus.value === NetworkStatus.fetchMore || networkStatus.value === NetworkStatus.refetch;

  const reveal = (height: number) => {
    // The feed may show as soon as it knows the height, and the header as soon as there is a full one.
    const isFirstSight = !isFeedShown.peek();
    if (isFirstSight) shownHeight.set(height);
    bannerHeight.value = height;
    // At once: the reaction below may cut the animation short, and then goes to this height.
    fullHeight.set(height);
    // Texts that grow must not pull a banner back that the user has scrolled away.
    if (isRevealed.get() && scrollY.get() > 0) return;
    if (isFirstSight) isRevealed.set(true);
    else shownHeight.set(withTiming(height, REVEAL, (isDone) => isDone && isRevealed.set(true)));
  };

  useEffect(() => {
    if (isEnabled) return;
    bannerHeight.value = 0;
    shownHeight.set(0);
  }, [isEnabled, bannerHeight, shownHeight]);

  useAnimatedReaction(
    () => scrollY.get(),
    (offset, previousOffset) => {
      if (!isRevealed.get()) return;
      const height = heightAfterScroll({
        offset,
        previousOffset: previousOffset ?? 0,
        shownHeight: shownHeight.get(),
        fullHeight: fullHeight.get(),
        topInset,
        isEnabled,
        isFeedChanging,
        isScreenFocused: isScreenFocused.get(),
      });
      shownHeight.set(height);
    },
    [scrollY, topInset, isEnabled, isFeedChanging, isScreenFocused],
  );

  const style = useAnimatedStyle(() => ({ height: shownHeight.get() + BORDER_RADIUS }));
  // Or a line of text stays behind that is cut in half.
  const contentStyle = useAnimatedStyle(() => ({
    opacity: interpolate(shownHeight.get(), [topInset, topInset + BORDER_RADIUS], [0, 1], "clamp"),
  }));
  if (!shoppingEvent || !isEnabled) return null;
  return (
    <GestureDetector gesture={swipe}>
      <ReanimatedBox style={[styles.banner, style]}>
        <ShoppingEventBanner
          shoppingEvent={shoppingEvent}
          expanded={false}
          setBannerHeight={reveal}
          contentStyle={contentStyle}
        />
      </ReanimatedBox>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  banner: { position: "absolute", top: 0, left: 0, right: 0, overflow: "hidden" },
});
