/*
 * Draws a ring that closes at an even pace over the given duration. One shared value holds the
 * length still missing from the ring, and it becomes the dash offset of the coloured circle, which
 * lies over an unfilled one.
 */
import { useEffect } from "react";
import Animated, { Easing, useAnimatedProps, useSharedValue, withTiming } from "react-native-reanimated";
import Svg, { Circle } from "react-native-svg";
import { Box } from "@/shared/components/box/Box";

interface Props {
  /** Milliseconds. */
  duration: number;
  /** Points. */
  size: number;
  progressColor: string;
  unfilledColor: string;
}

const AnimatedCircle = Animated.createAnimatedComponent(Circle);
/**
 * In units of the 100 by 100 view box. With half of the wider stroke the ring reaches 48 from the
 * centre, so its edge isn't cut off.
 */
const RADIUS = 45;
const CIRCUMFERENCE = 2 * Math.PI * RADIUS;
const circle = { cx: 50, cy: 50, r: RADIUS, fill: "none" };

/** A ring over its parent that fills once: so long something stays. */
export function ProgressCircle({ duration, size, progressColor, unfilledColor }: Props) {
  // Starts at about 282.7, the whole ring; halfway through about 141.4 is missing.
  const missing = useSharedValue(CIRCUMFERENCE);
  useEffect(() => missing.set(withTiming(0, { duration, easing: Easing.linear })), [missing, duration]);
  const progress = useAnimatedProps(() => ({ strokeDashoffset: missing.get() }));
  return (
    <Box
      position="absolute"
      width={size}
      height={size}
      pointerEvents="none"
      // It begins at the top.
      style={{ transform: [{ rotate: "-90deg" }] }}
    >
      <Svg viewBox="0 0 100 100" width={size} height={size}>
        <Circle {...circle} stroke={unfilledColor} strokeWidth={6} />
        <AnimatedCircle
          {...circle}
          stroke={progressColor}
          strokeWidth={5}
          strokeDasharray={[CIRCUMFERENCE]}
          animatedProps={progress}
        />
      </Svg>
    </Box>
  );
}
