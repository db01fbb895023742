import type { ReactNode } from "react";
import { useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import { INCOMING_EASING } from "@/core/theme/motion";
import { Box } from "@/shared/components/box/Box";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { Banner, type BannerProps } from "./Banner";

interface BannerPromptProps extends BannerProps {
  /** Default true: it opens from nothing to its height. */
  animateIn?: boolean;
  onAnimationFinished?: () => void;
}

const OPENING = { duration: 460, easing: INCOMING_EASING };

/** A notice between the contents of a screen that can be pressed, acted on or closed. */
export function BannerPrompt({ animateIn = true, onAnimationFinished, ...banner }: BannerPromptProps) {
  if (!animateIn) return <Banner {...banner} />;
  return (
    <Opening onFinished={onAnimationFinished}>
      <Banner {...banner} />
    </Opening>
  );
}

function Opening({ onFinished, children }: { onFinished?: () => void; children: ReactNode }) {
  const height = useSharedValue(0);
  const isOpen = useSharedValue(false);
  const finish = () => onFinished?.();
  // Once open it has the height of its content again, which may change, and no longer cuts off its shadow.
  const style = useAnimatedStyle(() =>
    isOpen.get() ? { height: "auto", overflow: "visible" } : { height: height.get(), overflow: "hidden" },
  );
  const open = (contentHeight: number) => {
    if (isOpen.get()) return;
    height.set(
      withTiming(contentHeight, OPENING, (isFinished) => {
        // The content can change its height meanwhile, and the opening starts anew.
        if (!isFinished) return;
        isOpen.set(true);
        scheduleOnRN(finish);
      }),
    );
  };
  return (
    <ReanimatedBox style={style}>
      <Box onLayout={({ nativeEvent }) => open(nativeEvent.layout.height)}>{children}</Box>
    </ReanimatedBox>
  );
}

export default BannerPrompt;
