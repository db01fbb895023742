import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import { interpolate, type SharedValue, useAnimatedStyle, withTiming } from "react-native-reanimated";
import { ANIMATION_DURATION } from "@/features/feed/sizes/stickyFeed";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";

interface Props {
  children?: ReactNode;
  /** From 0, the intro, to 1, the content. */
  animationPhase: SharedValue<number>;
  /** How far it slides up as it leaves, in points. */
  yTranslation?: number;
}

/** Lies over a card's content until that has come. */
export function AnimatedIntroWrapper({ children, animationPhase, yTranslation = 0 }: Props) {
  const style = useAnimatedStyle(() => {
    const phase = animationPhase.get();
    return {
      opacity: withTiming(interpolate(phase, [0, 1], [1, 0]), { duration: ANIMATION_DURATION }),
      transform: [{ translateY: interpolate(phase, [0, 1], [0, -yTranslation]) }],
      // What nobody sees must not catch the presses on the content.
      pointerEvents: phase < 1 ? "auto" : "none",
    };
  });
  return (
    <ReanimatedBox
      alignSelf="center"
      alignItems="center"
      justifyContent="center"
      gap="space-16"
      style={[StyleSheet.absoluteFill, style]}
    >
      {children}
    </ReanimatedBox>
  );
}
