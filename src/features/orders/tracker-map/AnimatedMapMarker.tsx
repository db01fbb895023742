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
import { ElevatedBox } from "@/shared/components/box/ElevatedBox";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { useDeliveryBrandContext } from "./DeliveryBrandProvider";

export const STATIC_MARKER_SIZE = 10;
const DOT_SIZE = 24;
const MARKER_RING_SIZE = DOT_SIZE * 3.5;

const FADE_OUT = { duration: 250 };
const FADE_IN = { duration: 600 };
const RISE = { duration: 1500, easing: Easing.out(Easing.ease) };
const REST = { duration: 500 };

/** Where a package has been. */
export const StaticMarker = () => (
  <ElevatedBox
    testID="StaticMarker"
    shadow="s"
    width={STATIC_MARKER_SIZE}
    height={STATIC_MARKER_SIZE}
    borderRadius="radius-max"
    backgroundColor="text"
  />
);

/** Where a package is: a dot in a ring that keeps spreading. It can make room for something larger. */
export function AnimatedMapMarker({ fadeOut = false }: { fadeOut?: boolean }) {
  const opacity = useSharedValue(1);
  useEffect(() => opacity.set(withTiming(fadeOut ? 0 : 1, fadeOut ? FADE_OUT : FADE_IN)), [fadeOut, opacity]);
  const fading = useAnimatedStyle(() => ({ opacity: opacity.get() }));

  const isStill = useReducedMotion();
  const progress = useSharedValue(0);
  useEffect(() => {
    if (isStill) return;
    progress.set(
      withRepeat(withSequence(withTiming(1, RISE), withTiming(1, REST), withTiming(0, { duration: 0 })), -1),
    );
  }, [progress, isStill]);
  const ring = useAnimatedStyle(() => ({
    opacity: isStill ? 1 : 1 - progress.get(),
    transform: [{ scale: isStill ? 1 : interpolate(progress.get(), [0, 0.2, 0.75], [0, 0, 1]) }],
  }));
  const dot = useAnimatedStyle(() => ({
    transform: [{ scale: interpolate(progress.get(), [0, 0.25, 1], [1, 0.85, 1]) }],
  }));
  const { pulseColor } = useDeliveryBrandContext();
  return (
    <ReanimatedBox
      style={[StyleSheet.absoluteFill, fading]}
      alignItems="center"
      justifyContent="center"
      pointerEvents="none"
    >
      <ReanimatedBox width={MARKER_RING_SIZE} height={MARKER_RING_SIZE} style={ring}>
        <Box
          flex={1}
          borderRadius="radius-max"
          backgroundColor="text"
          opacity={0.15}
          style={pulseColor && { backgroundColor: pulseColor }}
        />
      </ReanimatedBox>
      <ReanimatedBox position="absolute" style={dot}>
        <ElevatedBox
          shadow="s"
          width={DOT_SIZE}
          height={DOT_SIZE}
          borderRadius="radius-max"
          borderWidth={6}
          borderColor="text"
          backgroundColor="bg-fill"
        />
      </ReanimatedBox>
    </ReanimatedBox>
  );
}
