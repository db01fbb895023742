import Animated, { interpolate, type SharedValue, useAnimatedProps } from "react-native-reanimated";
import { Path, Svg } from "react-native-svg";
import { silentDrawing } from "@/core/lib/hideFromAccessibility";
import { useTheme } from "@/shared/components/theme/theme";

interface Props {
  /** From 0 to 1 one line after the other goes and is written anew; the letter is complete at both ends. */
  progress: SharedValue<number>;
  /** Points across. */
  size: number;
  /** Default: the brand's. */
  color?: string;
}

/** The app's letter, written by a pen. */
export function AnimatedLogo({ progress, size, color }: Props) {
  const { colors } = useTheme();
  return (
    <Svg
      width={size}
      height={size}
      viewBox="-12 -12 24 24"
      fill="none"
      stroke={color ?? colors["text-brand"]}
      strokeWidth={4}
      strokeLinecap="round"
      {...silentDrawing}
    >
      <Stroke path="M-3.5-10V4a6 6 0 0 0 12 0" length={33} progress={progress} times={[0, 0.35, 0.4, 0.75]} />
      <Stroke path="M-8.5-3H5.5" length={14} progress={progress} times={[0.5, 0.65, 0.75, 0.9]} />
    </Svg>
  );
}

const AnimatedPath = Animated.createAnimatedComponent(Path);

interface StrokeProps {
  path: string;
  length: number;
  progress: SharedValue<number>;
  /** When it begins to go, has gone, begins to come back, and is back. */
  times: [number, number, number, number];
}

function Stroke({ path, length, progress, times: [goes, gone, comes, back] }: StrokeProps) {
  // Round ends would leave a dot of a line without length; this far it is out of sight.
  const hidden = length + 1;
  const animatedProps = useAnimatedProps(() => {
    const now = progress.get();
    return {
      strokeDashoffset:
        now < gone
          ? interpolate(now, [goes, gone], [0, -hidden], "clamp")
          : interpolate(now, [comes, back], [hidden, 0], "clamp"),
    };
  });
  return <AnimatedPath d={path} strokeDasharray={[length, length + 2]} animatedProps={animatedProps} />;
}
