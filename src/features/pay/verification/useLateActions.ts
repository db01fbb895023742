import { useEffect, useState } from "react";
import { useAnimatedStyle, withTiming } from "react-native-reanimated";
import { FADE_ANIMATION } from "@/core/theme/motion";

/** Milliseconds in which most codes arrive. */
const DELAY = 5000;

/** What to do about a code that doesn't come is offered, and can be pressed, only after a while. */
export function useLateActions() {
  const [areShown, setAreShown] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setAreShown(true), DELAY);
    return () => clearTimeout(timer);
  }, []);
  const style = useAnimatedStyle(() => ({ opacity: withTiming(areShown ? 1 : 0, FADE_ANIMATION) }));
  return { areShown, style };
}
