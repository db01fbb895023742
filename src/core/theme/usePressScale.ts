import { useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";
import { BOUNCE_ANIMATION_DURATIONS, INCOMING_EASING, STANDARD_EASING } from "./motion";

/** Lets a button, or what else is pressed, give way under the finger. */
export function usePressScale({
  pressedScale = 0.97,
  duration = BOUNCE_ANIMATION_DURATIONS[0] as number,
} = {}) {
  const scale = useSharedValue(1);
  return {
    style: useAnimatedStyle(() => ({ transform: [{ scale: scale.get() }] })),
    pressIn: () => scale.set(withTiming(pressedScale, { duration, easing: INCOMING_EASING })),
    pressOut: () => scale.set(withTiming(1, { duration, easing: STANDARD_EASING })),
  };
}
