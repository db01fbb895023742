import type { ReactNode } from "react";
import { interpolate, type SharedValue, useAnimatedStyle } from "react-native-reanimated";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";

interface Props {
  children?: ReactNode;
  /** From 0, the intro, to 1, the content. */
  animationPhase: SharedValue<number>;
}

/** A card's content, which shows as the intro over it leaves. */
export function AnimatedContentWrapper({ children, animationPhase }: Props) {
  const style = useAnimatedStyle(() => ({ opacity: interpolate(animationPhase.get(), [0, 1], [0, 1]) }));
  return (
    <ReanimatedBox flexGrow={1} style={style}>
      {children}
    </ReanimatedBox>
  );
}
