import { useEffect } from "react";
import { Easing, type SharedValue, withSequence, withTiming } from "react-native-reanimated";
import type { DropState } from "./useDropProgress";

interface Options {
  /** From 0 to 1. */
  dropMediaShrinkPercent: SharedValue<number>;
  visibleState: DropState;
}

/** Milliseconds of each leg. */
const duration = 160;
const SHRINKING: readonly DropState[] = ["registered", "registration", "registrationClosed"];

/** Makes room below the pictures for what a registration has to say. */
export function useMediaShrinkAnimation({ dropMediaShrinkPercent, visibleState }: Options) {
  const target = SHRINKING.includes(visibleState) ? 1 : 0;
  useEffect(() => {
    if (dropMediaShrinkPercent.get() === target) return;
    dropMediaShrinkPercent.set(
      withSequence(
        withTiming(target + 0.07, { duration, easing: Easing.out(Easing.sin) }),
        withTiming(target - 0.01, { duration, easing: Easing.inOut(Easing.sin) }),
        withTiming(target, { duration, easing: Easing.sin }),
      ),
    );
  }, [dropMediaShrinkPercent, target]);
  // The next registration finds the pictures in full size.
  useEffect(() => () => dropMediaShrinkPercent.set(0), [dropMediaShrinkPercent]);
}
