import { PointerType, usePanGesture } from "react-native-gesture-handler";
import { type SharedValue, useSharedValue } from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import { useActions } from "@/core/state/hooks";

/** Points that a finger moves without swiping. */
const TAP = 8;
/** Seconds that what it has let go drifts on. */
const DRIFT = 0.5;

/**
 * For what lies over a list: a swipe that begins on it scrolls the list, as one beside it does. Its buttons still hear
 * each press.
 */
export function useSwipeThrough(
  scrollY: SharedValue<number>,
  scrollTo?: (offset: number, animated: boolean) => void,
) {
  const start = useSharedValue(0);
  const { send } = useActions(() => ({
    scrollTo: (offset: number, animated: boolean) => scrollTo?.(Math.max(0, offset), animated),
  }));
  return usePanGesture({
    enabled: !!scrollTo,
    activeOffsetY: [-TAP, TAP],
    failOffsetX: [-TAP, TAP],
    onActivate: () => start.set(scrollY.get()),
    onUpdate: ({ translationY, pointerType }) => {
      // Nor does a mouse drag the list itself.
      if (pointerType === PointerType.MOUSE) return;
      scheduleOnRN(send.scrollTo, start.get() - translationY, false);
    },
    onDeactivate: ({ translationY, velocityY, pointerType }) => {
      if (pointerType === PointerType.MOUSE) return;
      scheduleOnRN(send.scrollTo, start.get() - translationY - DRIFT * velocityY, true);
    },
  });
}
