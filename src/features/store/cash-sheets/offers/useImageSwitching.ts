import { useEffect, useRef } from "react";
import { type SharedValue, useReducedMotion, useSharedValue } from "react-native-reanimated";
import { useIsScreenFocused } from "@/core/currentPage/useIsScreenFocused";

const PICTURES = 3;
const INTERVAL = 2500;

/** Which of its pictures each card shows. One card after the other goes on to its next. */
export function useImageSwitching(itemCount: number): SharedValue<readonly number[]> {
  const itemImageIndices = useSharedValue<readonly number[]>(Array(itemCount).fill(0));
  const isFocused = useIsScreenFocused();
  const isReduceMotionEnabled = useReducedMotion();
  const turn = useRef(0);
  useEffect(() => {
    if (!itemCount || !isFocused || isReduceMotionEnabled) return;
    const timer = setInterval(() => {
      const card = turn.current % itemCount;
      turn.current = card + 1;
      const before = itemImageIndices.get();
      itemImageIndices.set(
        Array.from({ length: itemCount }, (_, index) => {
          const shown = before[index] ?? 0;
          return index === card ? (shown + 1) % PICTURES : shown;
        }),
      );
    }, INTERVAL);
    return () => clearInterval(timer);
  }, [itemCount, isFocused, isReduceMotionEnabled, itemImageIndices]);
  return itemImageIndices;
}
