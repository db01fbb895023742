/*
 * Draws a ring with a dot that grows in and shrinks out. The dot stays mounted throughout; an
 * effect animates a shared value between 0 and 1, and the animated style turns that into the dot's
 * scale. The ring's colour changes at once.
 */
import { useEffect } from "react";
import { Platform } from "react-native";
import { useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";
import { ANIMATION_DURATION_SHORT, EXIT_EASING, INCOMING_EASING } from "@/core/theme/motion";
import type { ColorToken } from "../theme/colors";
import { Box, ReanimatedBox } from "../views/Box";

/**
 * Both sizes leave 4 points from the ring's outer edge to the dot: (18 - 10) / 2 and (20 - 12) /
 * 2.
 */
const sizes = { s: { ring: 18, dot: 10 }, m: { ring: 20, dot: 12 } };
// On Android the dot would stand off the ring's middle.
const correction = Platform.OS === "android" ? 0.35 : 0;

interface RadioProps {
  active?: boolean;
  /** Default "s". */
  size?: keyof typeof sizes;
  /**
   * Of the dot, and of the ring while active. Undefined falls back to the default.
   */
  color?: ColorToken;
  testID?: string;
}

/** The mark of a single choice. What is around it takes the presses. */
export function Radio({ active = false, size = "s", color = "border-input-active", testID }: RadioProps) {
  // Starts at its resting value, so a radio that is active from the start shows its dot without
  // growing it.
  const scale = useSharedValue(active ? 1 : 0);
  useEffect(() => {
    const easing = active ? INCOMING_EASING : EXIT_EASING;
    scale.set(withTiming(active ? 1 : 0, { duration: ANIMATION_DURATION_SHORT, easing }));
  }, [active, scale]);
  const style = useAnimatedStyle(() => ({ transform: [{ scale: scale.get() }] }));

  const { ring, dot } = sizes[size];
  return (
    <Box
      testID={testID}
      width={ring}
      height={ring}
      alignItems="center"
      justifyContent="center"
      borderRadius="radius-max"
      borderWidth={1}
      borderColor={active ? color : "border-input"}
    >
      <ReanimatedBox
        width={dot + correction}
        height={dot + correction}
        borderRadius="radius-max"
        backgroundColor={color}
        style={style}
      />
    </Box>
  );
}
