import type { ReactNode } from "react";
import { useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";
import { hideFromAccessibility } from "@/core/lib/hideFromAccessibility";
import { INCOMING_EASING } from "@/core/theme/motion";
import { useInert } from "@/platform/coverage";
import { Box } from "@/shared/components/box/Box";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { useAccordionContext } from "./AccordionContext";

interface Props {
  /** Milliseconds. */
  duration?: number;
  /** Points. What is higher is cut off. */
  maxHeight?: number;
  children: ReactNode;
}

/** What unfolds. */
export function AccordionContent({ duration = 350, maxHeight, children }: Props) {
  const { isExpanded, isOpen } = useAccordionContext();
  const contentHeight = useSharedValue(0);
  const unfolding = useAnimatedStyle(() => ({
    height: withTiming(isExpanded.get() ? contentHeight.get() : 0, { duration, easing: INCOMING_EASING }),
  }));
  return (
    <ReanimatedBox
      ref={useInert(!isOpen)}
      overflow="hidden"
      style={unfolding}
      {...hideFromAccessibility(!isOpen)}
    >
      <Box
        position="absolute"
        width="100%"
        overflow="hidden"
        style={{ maxHeight }}
        onLayout={({ nativeEvent }) => contentHeight.set(nativeEvent.layout.height)}
      >
        {children}
      </Box>
    </ReanimatedBox>
  );
}
