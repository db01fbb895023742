import { type ReactNode, useEffect } from "react";
import { useAnimatedStyle, useSharedValue, withSpring } from "react-native-reanimated";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";

interface ScaleFadeProps {
  showing: boolean;
  /** Points, while it shows. Default: a round button of the tab bar. */
  width?: number;
  children?: ReactNode;
  testId?: string;
}

const SPRING = { damping: 33, stiffness: 366 };

/** Shows and hides something in a row. Hidden it takes no width, and its neighbours close the gap. */
export function ScaleFade({ showing, width = 56, children, testId }: ScaleFadeProps) {
  const target = showing ? 1 : 0;
  const progress = useSharedValue(target);
  useEffect(() => progress.set(withSpring(target, SPRING)), [target, progress]);

  const style = useAnimatedStyle(() => ({
    opacity: progress.get(),
    width: progress.get() * width,
    transform: [{ scale: 0.4 + 0.6 * progress.get() }],
  }));
  return (
    <ReanimatedBox testID={testId} zIndex={9} pointerEvents={showing ? "auto" : "none"} style={style}>
      {children}
    </ReanimatedBox>
  );
}
