import { memo, useState } from "react";
import { Platform, StyleSheet } from "react-native";
import { type SharedValue, useAnimatedReaction, useAnimatedStyle } from "react-native-reanimated";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { scheduleOnRN } from "react-native-worklets";
import { useHomeHeaderAnimation } from "@/features/shopping-event/banner/headerAnimation";
import { Box } from "@/shared/components/box/Box";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { FrostedGradient } from "@/shared/components/gradient/FrostedGradient";
import { fadeOf } from "@/shared/components/gradient/HeaderGradient";
import { LinearGradient } from "@/shared/components/gradient/LinearGradient";
import { HEADER_HEIGHT } from "@/shared/components/layout/metrics";
import { FocusAwareStatusBar } from "@/shared/components/theme/FocusAwareStatusBar";
import { useTheme } from "@/shared/components/theme/theme";
import { QuickLinksBar } from "./QuickLinksBar";
import type { QuickLink } from "./quickLinks";

const fades = { light: fadeOf("0, 0, 0", 0.85), dark: fadeOf("0, 0, 0", 0.95) };

/** Below the shortcuts, in points. Behind them nothing shows through. */
const FADE_HEIGHT = 36;

interface Props {
  isLoading: boolean;
  /** How far the feed has scrolled. */
  scrollY: SharedValue<number>;
  quickLinks: readonly QuickLink[];
  /** A banner stands above, behind the status bar, and suits that to itself. */
  ignoreSafeArea?: boolean;
  fallbackTopPadding?: number;
}

/** Shortcuts that float over the feed, on a backdrop that comes with the first scrolling. */
export const HomeFeedTopNavBar = memo(function HomeFeedTopNavBar({
  isLoading,
  scrollY,
  quickLinks,
  ignoreSafeArea = false,
  fallbackTopPadding = 0,
}: Props) {
  const { top } = useSafeAreaInsets();
  const { type } = useTheme();
  const isDark = type === "dark";
  const [isOnBackdrop, setIsOnBackdrop] = useState(false);
  const topPadding = ignoreSafeArea ? fallbackTopPadding : top + (Platform.OS === "android" ? 8 : 0);
  const height = HEADER_HEIGHT + topPadding + 20;

  // Told once for each crossing, not for each frame.
  useAnimatedReaction(
    () => scrollY.get() >= height,
    (isPast, wasPast) => {
      if (isPast !== (wasPast ?? false)) scheduleOnRN(setIsOnBackdrop, isPast);
    },
    [height],
  );
  const backdrop = useAnimatedStyle(() => ({ opacity: Math.min(1, Math.max(0, scrollY.get() / height)) }));
  const { animatedShoppingEventBannerHeight } = useHomeHeaderAnimation();
  const slide = useAnimatedStyle(() => ({
    transform: [{ translateY: animatedShoppingEventBannerHeight.get() }],
  }));

  if (isLoading) return null;
  return (
    <ReanimatedBox
      position="absolute"
      top={0}
      left={0}
      right={0}
      zIndex={2}
      pointerEvents="box-none"
      style={slide}
    >
      {!ignoreSafeArea && (
        <FocusAwareStatusBar animated barStyle={isDark || isOnBackdrop ? "light-content" : "dark-content"} />
      )}
      <ReanimatedBox style={[StyleSheet.absoluteFill, backdrop]} pointerEvents="none">
        <FrostedGradient tint={type}>
          <LinearGradient
            colors={fades[type]}
            start={{ y: 1 - FADE_HEIGHT / height }}
            style={StyleSheet.absoluteFill}
          />
        </FrostedGradient>
      </ReanimatedBox>
      <Box pointerEvents="box-none" style={{ height, paddingTop: topPadding }}>
        <QuickLinksBar quickLinks={quickLinks} />
      </Box>
    </ReanimatedBox>
  );
});
