import { type ReactNode, useEffect } from "react";
import {
  interpolate,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
} from "react-native-reanimated";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";

interface RollingLayer {
  /** Where it comes from. Default "left"; "up" rises from below. */
  direction?: "left" | "right" | "up";
  children?: ReactNode;
  testId?: string;
}

const SPRING = { damping: 33, stiffness: 366 };
const DISTANCE = 80;
const TURN = 120;

/** Rolls something small into its place, and out again. */
export function Rolling({ showing, ...layer }: RollingLayer & { showing: boolean }) {
  const target = showing ? 1 : 0;
  const progress = useSharedValue(target);
  useEffect(() => progress.set(withSpring(target, SPRING)), [target, progress]);
  return <RollingProgress showingProgress={progress} {...layer} />;
}

/** The same, driven by a value from 0 (hidden) to 1. */
export function RollingProgress({
  showingProgress,
  direction = "left",
  children,
  testId,
}: RollingLayer & { showingProgress: SharedValue<number> }) {
  const style = useAnimatedStyle(() => {
    const shown = showingProgress.get();
    const side = direction === "left" ? -1 : 1;
    const offset = interpolate(shown, [0, 1], [side * DISTANCE, 0], "clamp");
    return {
      opacity: shown,
      transform: [
        { translateX: direction === "up" ? 0 : offset },
        { translateY: direction === "up" ? offset : 0 },
        { rotate: `${side * TURN * (1 - shown)}deg` },
        { scale: interpolate(shown, [0, 1], [0.9, 1]) },
      ],
    };
  }, [direction]);
  return (
    <ReanimatedBox testID={testId} zIndex={9} style={[{ transformOrigin: "center" }, style]}>
      {children}
    </ReanimatedBox>
  );
}
