import { StyleSheet } from "react-native";
import { useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";
import { useConst } from "@/core/state/hooks";
import {
  ANIMATION_DURATION_SHORT,
  BOUNCE_ANIMATION_DURATIONS,
  INCOMING_EASING,
  STANDARD_EASING,
} from "@/core/theme/motion";

const PRESSED_SCALE = 0.95;
const [duration] = BOUNCE_ANIMATION_DURATIONS;

/** How an elevated card gives way under the finger. */
export function useElevatedCardAnimation() {
  const scale = useSharedValue(1);
  const overlayOpacity = useSharedValue(0);
  const pressActions = useConst(() => ({
    handlePressIn: () => {
      scale.set(withTiming(PRESSED_SCALE, { duration, easing: INCOMING_EASING }));
      overlayOpacity.set(withTiming(1, { duration }));
    },
    handlePressOut: () => {
      scale.set(withTiming(1, { duration, easing: STANDARD_EASING }));
      overlayOpacity.set(withTiming(0, { duration }));
    },
    handlePress: () => {
      scale.set(withTiming(1, { duration: ANIMATION_DURATION_SHORT, easing: STANDARD_EASING }));
      overlayOpacity.set(withTiming(0, { duration }));
    },
  }));
  return {
    pressActions,
    scaleAnimatedStyle: useAnimatedStyle(() => ({ transform: [{ scale: scale.get() }] })),
    /** For a layer over the whole card. */
    pressedOverlayOpacityStyle: useAnimatedStyle(() => ({
      ...StyleSheet.absoluteFill,
      opacity: overlayOpacity.get(),
    })),
  };
}
