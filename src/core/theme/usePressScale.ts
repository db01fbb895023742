import { useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";
import { BOUNCE_ANIMATION_DURATIONS, INCOMING_EASING, STANDARD_EASING } from "./motion";

const PRESSED_SCALE = 0.97;
const [duration] = BOUNCE_ANIMATION_DURATIONS;

/** Lets a button give way under the finger. */
export function usePressScale() {
  const scale = useSharedValue(1);
  return {
    style: useAnimatedStyle(() => ({ transform: [{ scale: scale.get() }] })),
    pressIn: () => scale.set(withTiming(PRESSED_SCALE, { duration, easing: INCOMING_EASING })),
    pressOut: () => scale.set(withTiming(1, { duration, easing: STANDARD_EASING })),
  };
}
