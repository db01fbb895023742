import { useEffect } from "react";
import { StyleSheet } from "react-native";
import {
  Easing,
  interpolate,
  useAnimatedStyle,
  useReducedMotion,
  useSharedValue,
  withRepeat,
  withSequence,
  withTiming,
} from "react-native-reanimated";
import { Box } from "@/shared/components/box/Box";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { useDeliveryBrandContext } from "./DeliveryBrandProvider";

const DOT_SIZE = 24;
export const MARKER_RING_SIZE = DOT_SIZE * 3.5;

const RISE = { duration: 1500, easing: Easing.out(Easing.cubic) };
const REST = { duration: 500 };

/** Where a package is: a dot in a ring that keeps spreading. */
export function PulsingMarker() {
  const isStill = useReducedMotion();
  const { pulseColor } = useDeliveryBrandContext();
  const progress = useSharedValue(0);
  useEffect(() => {
    if (isStill) return;
    progress.set(
      withRepeat(withSequence(withTiming(1, RISE), withTiming(1, REST), withTiming(0, { duration: 0 })), -1),
    );
  }, [progress, isStill]);
  const ring = useAnimatedStyle(() => ({
    opacity: isStill ? 1 : 1 - progress.get(),
    transform: [{ scale: isStill ? 1 : interpolate(progress.get(), [0, 0.2, 1], [0, 0, 1.45]) }],
  }));
  const dot = useAnimatedStyle(() => ({
    transform: [{ scale: interpolate(progress.get(), [0, 0.25, 1], [1, 0.85, 1]) }],
  }));
  return (
    <Box width={MARKER_RING_SIZE} height={MARKER_RING_SIZE} alignItems="center" justifyContent="center">
      <ReanimatedBox style={[StyleSheet.absoluteFill, ring]}>
        <Box
          flex={1}
          borderRadius="radius-max"
          backgroundColor="text"
          opacity={0.15}
          style={pulseColor && { backgroundColor: pulseColor }}
        />
      </ReanimatedBox>
      <ReanimatedBox style={dot}>
        <Box
          width={DOT_SIZE}
          height={DOT_SIZE}
          borderRadius="radius-max"
          borderWidth={6}
          borderColor="text"
          backgroundColor="bg-fill"
        />
      </ReanimatedBox>
    </Box>
  );
}
