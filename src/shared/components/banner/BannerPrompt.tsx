import { useState } from "react";
import { useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import { Box } from "@/shared/components/box/Box";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { INCOMING_EASING } from "@/shared/components/theme/motion";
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

function Opening({ onFinished, children }: { onFinished?: () => void; children: React.ReactNode }) {
  const [isOpen, setIsOpen] = useState(false);
  const height = useSharedValue(0);
  const style = useAnimatedStyle(() => ({ height: height.get() }));
  const finish = () => {
    setIsOpen(true);
    onFinished?.();
  };
  // Once open it has the height of its content again, which may change, and no longer cuts off its shadow.
  if (isOpen) return <Box>{children}</Box>;
  return (
    <ReanimatedBox style={[{ overflow: "hidden" }, style]}>
      <Box
        onLayout={({ nativeEvent }) =>
          height.set(withTiming(nativeEvent.layout.height, OPENING, () => scheduleOnRN(finish)))
        }
      >
        {children}
      </Box>
    </ReanimatedBox>
  );
}

export default BannerPrompt;
