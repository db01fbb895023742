import type { ReactNode } from "react";
import { Dimensions } from "react-native";
import { type SharedValue, useAnimatedStyle, useSharedValue } from "react-native-reanimated";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";

interface SwipeableSideProps {
  edge: "left" | "right";
  /** How far the row is swiped aside. */
  translation: SharedValue<number>;
  children: ReactNode;
}

/**
 * Comes in from the edge together with the row. Lying still behind it, the buttons would show through a row
 * without a background, and count as seen.
 */
export function SwipeableSide({ edge, translation, children }: SwipeableSideProps) {
  const width = useSharedValue(Dimensions.get("window").width);
  const style = useAnimatedStyle(() => {
    const hidden = edge === "left" ? -width.get() : width.get();
    return { transform: [{ translateX: translation.get() + hidden }] };
  });
  return (
    <ReanimatedBox
      height="100%"
      style={style}
      onLayout={(event) => width.set(event.nativeEvent.layout.width)}
    >
      {children}
    </ReanimatedBox>
  );
}
