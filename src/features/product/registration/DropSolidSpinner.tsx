import { useEffect } from "react";
import {
  Easing,
  useAnimatedStyle,
  useReducedMotion,
  useSharedValue,
  withRepeat,
  withTiming,
} from "react-native-reanimated";
import { Circle, Svg } from "react-native-svg";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { useTheme } from "@/shared/components/theme/theme";

const ROUND = { duration: 560, easing: Easing.linear };

/** An open ring that turns, half as wide as the given points. */
export function DropSolidSpinner({ size = 60 }: { size?: number }) {
  const { colors } = useTheme();
  const isStill = useReducedMotion();
  const turn = useSharedValue(0);
  useEffect(() => {
    if (!isStill) turn.set(withRepeat(withTiming(360, ROUND), -1));
  }, [turn, isStill]);
  const style = useAnimatedStyle(() => ({ transform: [{ rotate: `${turn.get()}deg` }] }));
  const centre = Math.round(size / 2);
  const radius = Math.round(size / 4);
  const length = 2 * Math.PI * radius;
  return (
    <ReanimatedBox testID="DROP_REGISTRATION_PROFILE_PICTURE_SPINNER" style={style}>
      <Svg width={size} height={size}>
        <Circle
          cx={centre}
          cy={centre}
          r={radius}
          fill="none"
          stroke={colors["text-fixed-light"]}
          strokeWidth={2}
          strokeDasharray={[0.7 * length, 0.3 * length]}
        />
      </Svg>
    </ReanimatedBox>
  );
}
