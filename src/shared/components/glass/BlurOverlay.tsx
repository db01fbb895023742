import { type BlurTint, BlurView } from "expo-blur";
import { useEffect } from "react";
import { Platform, StyleSheet } from "react-native";
import Animated, {
  Easing,
  useAnimatedProps,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from "react-native-reanimated";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";

export const AnimatedBlurView = Animated.createAnimatedComponent(BlurView);

interface BlurOverlayProps {
  isBlurred?: boolean;
  /** From 1 to 100; default 10. */
  blurAmount?: number;
  /** Default "light"; "transparent" blurs and adds no colour. */
  blurType?: BlurTint | "transparent";
}

const FADE = { duration: 300, easing: Easing.inOut(Easing.ease) };

/** Frosts what lies under it in its parent, fading in and out. Only iOS blurs; elsewhere it darkens. */
export function BlurOverlay({ isBlurred = false, blurAmount = 10, blurType = "light" }: BlurOverlayProps) {
  const progress = useSharedValue(0);
  useEffect(() => progress.set(withTiming(isBlurred ? 1 : 0, FADE)), [isBlurred, progress]);
  const style = useAnimatedStyle(() => ({ opacity: progress.get() }));
  // A blur that is partly transparent loses its effect: it grows instead.
  const animatedProps = useAnimatedProps(() => ({ intensity: blurAmount * progress.get() }));

  if (Platform.OS === "ios") {
    return (
      <AnimatedBlurView
        tint={blurType === "transparent" ? undefined : blurType}
        animatedProps={animatedProps}
        style={styles.layer}
      />
    );
  }
  return (
    <ReanimatedBox
      testID="ANDROID_BLUR_OVERLAY"
      backgroundColor="bg-overlay-fixed-dark-40"
      style={[styles.layer, style]}
    />
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, borderRadius: 8, overflow: "hidden", pointerEvents: "none" },
});
