import { type ReactNode, useEffect } from "react";
import Animated, {
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedProps,
  useSharedValue,
  withTiming,
} from "react-native-reanimated";
import { Path, Svg } from "react-native-svg";
import { accessibilityParams } from "@/core/lib/hideFromAccessibility";
import { STANDARD_EASING } from "@/core/theme/motion";
import { Box } from "@/shared/components/box/Box";
import { Icon } from "@/shared/components/icons/Icon";
import { HStack } from "@/shared/components/layout/Stack";
import { type ColorToken, useTheme } from "@/shared/components/theme/theme";

const AnimatedPath = Animated.createAnimatedComponent(Path);

/** The arrow's head shows once the line has got there. */
const LINE = {
  path: "M4 44C34 8 78 4 88 34C94 58 58 64 60 38C62 10 118 4 146 40",
  length: 261.72,
  drawnDuring: [0, 0.85],
};
const HEAD = { path: "M131.7 35.5L146 40L145.3 25", length: 30, drawnDuring: [0.9, 1] };
const DURATION = 1600;

/** A mail finds its way to Tovo. */
export function ForwardingIllustration() {
  const progress = useSharedValue(0);
  useEffect(() => {
    progress.set(withTiming(1, { duration: DURATION, easing: STANDARD_EASING }));
  }, [progress]);
  return (
    <HStack
      {...accessibilityParams("decorative element")}
      alignItems="center"
      justifyContent="center"
      gap="space-8"
    >
      <Tile backgroundColor="bg-fill-secondary">
        <Icon name="email" sizeInPixels={32} color="text-secondary" />
      </Tile>
      <Svg width={150} height={68} viewBox="0 0 150 68" fill="none">
        <Stroke {...LINE} progress={progress} />
        <Stroke {...HEAD} progress={progress} />
      </Svg>
      <Tile backgroundColor="bg-fill-brand-tertiary">
        <Icon name="tovo-boxed-logo" sizeInPixels={36} color="text-brand" />
      </Tile>
    </HStack>
  );
}

interface StrokeProps {
  path: string;
  length: number;
  drawnDuring: number[];
  progress: SharedValue<number>;
}

function Stroke({ path, length, drawnDuring, progress }: StrokeProps) {
  const { colors } = useTheme();
  const animatedProps = useAnimatedProps(() => ({
    strokeDashoffset: interpolate(progress.get(), drawnDuring, [length, 0], Extrapolation.CLAMP),
  }));
  return (
    <AnimatedPath
      d={path}
      stroke={colors["text-brand"]}
      strokeWidth={2.5}
      strokeLinejoin="round"
      strokeDasharray={[length, 2 * length]}
      animatedProps={animatedProps}
    />
  );
}

const Tile = ({ backgroundColor, children }: { backgroundColor: ColorToken; children: ReactNode }) => (
  <Box
    width={64}
    height={64}
    alignItems="center"
    justifyContent="center"
    borderRadius="radius-20"
    backgroundColor={backgroundColor}
  >
    {children}
  </Box>
);
