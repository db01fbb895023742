import { useEffect } from "react";
import { StyleSheet } from "react-native";
import {
  Easing,
  useAnimatedStyle,
  useReducedMotion,
  useSharedValue,
  withRepeat,
  withTiming,
} from "react-native-reanimated";
import { Box } from "@/shared/components/box/Box";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import type { ColorToken } from "@/shared/components/theme/theme";

/** Where each is, as percentages of the card, and how large. */
const FLAKES = [
  [6, 12, 5],
  [14, 71, 3],
  [23, 38, 4],
  [31, 90, 6],
  [40, 22, 3],
  [49, 58, 5],
  [58, 5, 4],
  [66, 79, 3],
  [74, 33, 6],
  [83, 64, 4],
  [90, 17, 3],
  [96, 47, 5],
] as const;
const FALL = { duration: 14_000, easing: Easing.linear };

interface Props {
  /** Of the flakes. Default: white. */
  color?: ColorToken;
}

/** Lets snow fall over a card or a screen, unless the user wants less motion. */
export const SnowflakeOverlay = ({ color = "bg-fill-fixed-light" }: Props) =>
  useReducedMotion() ? null : <FallingSnow color={color} />;

/** One layer twice as high as the card, whose halves are alike, so that the fall has no end. */
function FallingSnow({ color }: Required<Props>) {
  const fallen = useSharedValue(0);
  useEffect(() => fallen.set(withRepeat(withTiming(1, FALL), -1)), [fallen]);
  const style = useAnimatedStyle(() => ({ transform: [{ translateY: `${(fallen.get() - 1) * 50}%` }] }));
  return (
    <ReanimatedBox height="200%" style={[StyleSheet.absoluteFill, styles.layer, style]}>
      {[0, 50].flatMap((half) =>
        FLAKES.map(([left, top, size]) => (
          <Box
            key={`${half}-${left}`}
            position="absolute"
            left={`${left}%`}
            top={`${half + top / 2}%`}
            width={size}
            height={size}
            borderRadius="radius-max"
            backgroundColor={color}
            opacity={0.8}
          />
        )),
      )}
    </ReanimatedBox>
  );
}

const styles = StyleSheet.create({ layer: { bottom: undefined } });
