import { type ReactNode, useEffect } from "react";
import { ScrollView } from "react-native";
import {
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from "react-native-reanimated";
import { hideFromAccessibility } from "@/shared/components/accessibility/hideFromAccessibility";
import { Box } from "@/shared/components/box/Box";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { useInert } from "@/shared/components/modal/coverage";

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
  useEffect(() => {
    progress.set(withTiming(isSecondShown ? 1 : 0, { duration: ANIMATION_DURATION }));
  }, [progress, isSecondShown]);

  const windowStyle = useAnimatedStyle(() => {
    const heights = [firstHeight.get(), secondHeight.get()];
    if (heights.includes(0)) return {};
    return { height: interpolate(progress.get(), [0, 1], heights, Extrapolation.CLAMP) };
  });
  const rowStyle = useAnimatedStyle(() => ({
    transform: [{ translateX: interpolate(progress.get(), [0, 1], [0, -width.get()], Extrapolation.CLAMP) }],
  }));

  return (
    <ScrollView
      bounces={false}
      style={{ flexGrow: 0, flexShrink: 1 }}
      onLayout={({ nativeEvent }) => width.set(nativeEvent.layout.width)}
    >
      <ReanimatedBox overflow="hidden" style={windowStyle}>
        <ReanimatedBox flexDirection="row" alignItems="flex-start" width="200%" style={rowStyle}>
          <Panel height={firstHeight} isHidden={isSecondShown}>
            {first}
          </Panel>
          <Panel height={secondHeight} isHidden={!isSecondShown}>
            {second}
          </Panel>
        </ReanimatedBox>
      </ReanimatedBox>
    </ScrollView>
  );
}

interface PanelProps {
  height: SharedValue<number>;
  isHidden: boolean;
  children: ReactNode;
}

const Panel = ({ height, isHidden, children }: PanelProps) => (
  <Box
    ref={useInert(isHidden)}
    width="50%"
    onLayout={({ nativeEvent }) => height.set(nativeEvent.layout.height)}
    {...hideFromAccessibility(isHidden)}
  >
    {children}
  </Box>
);
