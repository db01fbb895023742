import { type ReactNode, useEffect, useMemo } from "react";
import { Dimensions } from "react-native";
import { type SharedValue, useAnimatedStyle, useSharedValue } from "react-native-reanimated";
import { hideFromAccessibility } from "@/core/lib/hideFromAccessibility";
import { focusFirstButton, useInert } from "@/platform/coverage";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { SwipeContext } from "./swipeableRow";

export type Edge = "left" | "right";

interface SwipeableSideProps {
  edge: Edge;
  /** Until then neither the tab key nor a screen reader finds its buttons. */
  isOpen: boolean;
  /** Whoever opened it has no finger on it. */
  takesFocus: boolean;
  /** How far the row is swiped aside. */
  translation: SharedValue<number>;
  children: ReactNode;
}

/**
 * Comes in from the edge together with the row. Lying still behind it, the buttons would show through a row
 * without a background, and count as seen.
 */
export function SwipeableSide({ edge, isOpen, takesFocus, translation, children }: SwipeableSideProps) {
  const inertRef = useInert(!isOpen);
  useEffect(() => {
    if (isOpen && takesFocus) focusFirstButton(inertRef?.current);
  }, [isOpen, takesFocus, inertRef]);
  const width = useSharedValue(Dimensions.get("window").width);
  const style = useAnimatedStyle(() => {
    const hidden = edge === "left" ? -width.get() : width.get();
    return { transform: [{ translateX: translation.get() + hidden }] };
  });
  return (
    <ReanimatedBox
      ref={inertRef}
      {...hideFromAccessibility(!isOpen)}
      height="100%"
      style={style}
      onLayout={(event) => width.set(event.nativeEvent.layout.width)}
    >
      <SwipeContext value={useMemo(() => ({ translation, width }), [translation, width])}>
        {children}
      </SwipeContext>
    </ReanimatedBox>
  );
}
