import { type ReactNode, useState } from "react";
import {
  type SharedValue,
  useAnimatedReaction,
  useAnimatedStyle,
  type WithTimingConfig,
  withTiming,
} from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import { hideFromAccessibility } from "@/core/lib/hideFromAccessibility";
import { useInert } from "@/platform/coverage";
import { ReanimatedBox, type ReanimatedBoxProps } from "@/shared/components/box/ReanimatedBox";

interface Props extends Omit<ReanimatedBoxProps, "children"> {
  signal: SharedValue<boolean>;
  /** What the signal must say. */
  is: boolean;
  /** Fades in and out, and doesn't change at once. */
  animation?: WithTimingConfig;
  children: ReactNode;
}

/** Keeps its place, but is neither seen, pressed, focused nor read out at other times. Scrolling draws nothing anew. */
export function ShownWhile({
  signal,
  is,
  animation,
  pointerEvents = "auto",
  children,
  style,
  ...box
}: Props) {
  const [isShown, setIsShown] = useState(() => signal.get() === is);
  useAnimatedReaction(
    () => signal.get() === is,
    (now, before) => {
      if (now !== before) scheduleOnRN(setIsShown, now);
    },
  );
  const fading = useAnimatedStyle(() => {
    const opacity = signal.get() === is ? 1 : 0;
    return { opacity: animation ? withTiming(opacity, animation) : opacity };
  });
  return (
    <ReanimatedBox
      {...box}
      ref={useInert(!isShown)}
      {...hideFromAccessibility(!isShown)}
      pointerEvents={isShown ? pointerEvents : "none"}
      style={[style, fading]}
    >
      {children}
    </ReanimatedBox>
  );
}
