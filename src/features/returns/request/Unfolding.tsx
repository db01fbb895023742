import { type ReactNode, useEffect, useRef, useState } from "react";
import { useAnimatedStyle, useSharedValue, type WithTimingConfig, withTiming } from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import { hideFromAccessibility } from "@/core/lib/hideFromAccessibility";
import { Box } from "@/shared/components/box/Box";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";

interface Props {
  isOpen: boolean;
  animation: WithTimingConfig;
  children: ReactNode;
}

/** Opens to the height of its content, and closes over what it showed last. */
export function Unfolding({ isOpen, animation, children }: Props) {
  const openness = useSharedValue(isOpen ? 1 : 0);
  const height = useSharedValue(0);
  const [isDrawn, setDrawn] = useState(isOpen);
  if (isOpen && !isDrawn) setDrawn(true);
  const last = useRef(children);
  useEffect(() => {
    if (isOpen) last.current = children;
  });
  useEffect(() => {
    const close = () => setDrawn(false);
    openness.set(
      withTiming(isOpen ? 1 : 0, animation, (isFinished) => {
        if (isFinished && !isOpen) scheduleOnRN(close);
      }),
    );
  }, [isOpen, animation, openness]);
  const style = useAnimatedStyle(() => ({
    height: height.get() * openness.get(),
    opacity: openness.get(),
  }));
  if (!isDrawn) return null;
  return (
    <ReanimatedBox
      overflow="hidden"
      pointerEvents={isOpen ? "auto" : "none"}
      {...hideFromAccessibility(!isOpen)}
      style={style}
    >
      <Box
        position="absolute"
        top={0}
        left={0}
        right={0}
        onLayout={({ nativeEvent }) => height.set(nativeEvent.layout.height)}
      >
        {isOpen ? children : last.current}
      </Box>
    </ReanimatedBox>
  );
}
