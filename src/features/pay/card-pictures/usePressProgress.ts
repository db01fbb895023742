import { useSharedValue, withTiming } from "react-native-reanimated";
import { ANIMATION_DURATION_SHORT, INCOMING_EASING, STANDARD_EASING } from "@/core/theme/motion";

const duration = ANIMATION_DURATION_SHORT;

/** How far a card is pressed down, from 0 to 1. */
export function usePressProgress() {
  const progress = useSharedValue(0);
  return {
    progress,
    onPressIn: () => progress.set(withTiming(1, { duration, easing: INCOMING_EASING })),
    onPressOut: () => progress.set(withTiming(0, { duration, easing: STANDARD_EASING })),
  };
}
