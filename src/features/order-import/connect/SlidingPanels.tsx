import { type ReactNode, useEffect, useRef } from "react";
import { ScrollView, type ScrollViewInstance } from "react-native";
import {
  Extrapolation,
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from "react-native-reanimated";
import { hideFromAccessibility } from "@/core/lib/hideFromAccessibility";
import { useInert } from "@/platform/coverage";
import { Box } from "@/shared/components/box/Box";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";

const ANIMATION_DURATION = 250;

interface Props {
  first: ReactNode;
  second: ReactNode;
  isSecondShown: boolean;
}

/** Two panels side by side, of which one is seen. The height follows from the one's to the other's. */
export function SlidingPanels({ first, second, isSecondShown }: Props) {
  const progress = useSharedValue(0);
  const width = useSharedValue(0);
  const firstHeight = useSharedValue(0);
  const secondHeight = useSharedValue(0);
  const scrollView = useRef<ScrollViewInstance>(null);
  useEffect(() => {
    // Each panel is read from its top.
    scrollView.current?.scrollTo({ y: 0 });
    progress.set(withTiming(isSecondShown ? 1 : 0, { duration: ANIMATION_DURATION }));
  }, [progress, isSecondShown]);

  const windowStyle = useAnimatedStyle(() => {
    const heights = [firstHeight.get(), secondHeight.get()];
    if (heights.includes(0)) return {};
    return { height: interpolate(progress.get(), [0, 1], heights, Extrapolation.CLAMP) };
  });
  const firstStyle = useAnimatedStyle(() => ({ transform: [{ translateX: -progress.get() * width.get() }] }));
  const secondStyle = useAnimatedStyle(() => {
    const isGone = progress.get() === 0;
    // Beside the window only while it moves: a browser scrolls to what waits there.
    return {
      opacity: isGone ? 0 : 1,
      transform: [{ translateX: isGone ? 0 : (1 - progress.get()) * width.get() }],
    };
  });

  return (
    <ScrollView ref={scrollView} bounces={false} style={{ flexGrow: 0, flexShrink: 1 }}>
      <ReanimatedBox
        overflow="hidden"
        style={windowStyle}
        onLayout={({ nativeEvent }) => width.set(nativeEvent.layout.width)}
      >
        <ReanimatedBox style={firstStyle}>
          <Panel isHidden={isSecondShown} onHeight={(height) => firstHeight.set(height)}>
            {first}
          </Panel>
        </ReanimatedBox>
        <ReanimatedBox
          position="absolute"
          top={0}
          left={0}
          right={0}
          pointerEvents={isSecondShown ? "auto" : "none"}
          style={secondStyle}
        >
          <Panel isHidden={!isSecondShown} onHeight={(height) => secondHeight.set(height)}>
            {second}
          </Panel>
        </ReanimatedBox>
      </ReanimatedBox>
    </ScrollView>
  );
}

interface PanelProps {
  isHidden: boolean;
  onHeight: (height: number) => void;
  children: ReactNode;
}

const Panel = ({ isHidden, onHeight, children }: PanelProps) => (
  <Box
    ref={useInert(isHidden)}
    onLayout={({ nativeEvent }) => onHeight(nativeEvent.layout.height)}
    {...hideFromAccessibility(isHidden)}
  >
    {children}
  </Box>
);
