import { useEffect } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import { Easing, useSharedValue, withRepeat, withTiming } from "react-native-reanimated";
import { Box } from "@/shared/components/box/Box";
import { AnimatedLogo } from "./AnimatedLogo";

/** Points across. */
export const SPINNER_SIZES = { s: 16, m: 24, l: 32, xl: 48 } as const;

interface Props {
  /** Default "m". */
  size?: keyof typeof SPINNER_SIZES;
  /** Points; takes the place of `size`. */
  sizeInPixels?: number;
  /** Default: the brand's. */
  color?: string;
  style?: StyleProp<ViewStyle>;
}

const ROUND = { duration: 1400, easing: Easing.linear };

/** Shows that something is loading. */
export function TovoSpinner({ size = "m", sizeInPixels = SPINNER_SIZES[size], color, style }: Props) {
  const progress = useSharedValue(0);
  useEffect(() => progress.set(withRepeat(withTiming(1, ROUND), -1)), [progress]);
  return (
    <Box testID="TovoSpinner" alignItems="center" style={style}>
      <AnimatedLogo progress={progress} size={sizeInPixels} color={color} />
    </Box>
  );
}
