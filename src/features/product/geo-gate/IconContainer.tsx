import { useEffect, useState } from "react";
import Animated, {
  Easing,
  interpolate,
  useAnimatedProps,
  useAnimatedStyle,
  useReducedMotion,
  useSharedValue,
  withDelay,
  withRepeat,
  withSequence,
  withTiming,
} from "react-native-reanimated";
import { Circle, Svg } from "react-native-svg";
import { scheduleOnRN } from "react-native-worklets";
import { useOnValueChange } from "@/core/state/hooks";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { Icon } from "@/shared/components/icons/Icon";
import type { IconName } from "@/shared/components/icons/types";
import { useTheme } from "@/shared/components/theme/theme";

interface Props {
  name: IconName;
  /** Waits in small steps, or searches in full turns. */
  motion?: "step" | "spin";
}

const SIZE = 96;
const RADIUS = 10;
const LENGTH = 2 * Math.PI * RADIUS;

const SWING = { duration: 1000, easing: Easing.bezier(0.44, 0, 0.28, 0.7) };
const TURN = { duration: 2000, easing: Easing.linear };
const AT_ONCE = { duration: 0 };
const TO_DASHES = { duration: 280, easing: Easing.out(Easing.cubic) };
const PULSE = { duration: 800, easing: Easing.inOut(Easing.quad) };
const ADVANCE = { duration: 640, easing: Easing.out(Easing.poly(4)) };
/** Milliseconds from one step to the next, and from its start until the ring moves on. */
const STEP = 1040;
const PAUSE = 400;
const BOUNCE = { duration: 480, easing: Easing.out(Easing.quad) };
const LIFT = { duration: 140, easing: Easing.in(Easing.quad) };
const LAND = { duration: 180, easing: Easing.out(Easing.quad) };

const AnimatedCircle = Animated.createAnimatedComponent(Circle);

/** An icon in a ring that shows what goes on. */
export function IconContainer({ name, motion }: Props) {
  const { colors } = useTheme();
  const { rotation, ring, bounce } = useRing(motion);
  const { shownName, lift } = useLiftedIcon(name);
  const isGlobe = shownName === "globe";

  const container = useAnimatedStyle(() => ({
    transform: [
      { rotate: `${rotation.get()}deg` },
      { scale: interpolate(bounce.get(), [0, 0.2, 0.7, 1], [1, 1.14, 0.92, 1]) },
    ],
  }));
  const dashes = useAnimatedProps(() => ({
    opacity: interpolate(ring.get(), [0, 1, 2], [0, 1, 0.5], "clamp"),
    strokeDasharray: [
      interpolate(ring.get(), [2, 2.5, 3], [2, 4, 2], "clamp"),
      interpolate(ring.get(), [1, 2, 2.5, 3], [0, 7, 5, 7], "clamp"),
    ],
  }));
  const arc = useAnimatedProps(() => ({ opacity: interpolate(ring.get(), [1, 2], [1, 0], "clamp") }));
  const icon = useAnimatedStyle(() => ({
    opacity: interpolate(lift.get(), [0, 1], [1, 0], "clamp"),
    transform: [
      { translateX: isGlobe ? -0.5 : 0 },
      { translateY: interpolate(lift.get(), [0, 1], [isGlobe ? -0.5 : 0, -10], "clamp") },
      { scale: interpolate(bounce.get(), [0, 0.2, 0.7, 1], [1, 1.1, 0.9, 1]) },
    ],
  }));

  const line = { cx: 12, cy: 12, r: RADIUS, fill: "none", strokeWidth: 0.75 };
  return (
    <ReanimatedBox width={SIZE} height={SIZE} alignItems="center" justifyContent="center">
      <ReanimatedBox position="absolute" style={container}>
        <Svg width={SIZE} height={SIZE} viewBox="0 0 24 24">
          <AnimatedCircle {...line} stroke={colors["text-tertiary"]} animatedProps={dashes} />
          <AnimatedCircle
            {...line}
            stroke={colors.text}
            strokeDasharray={[0.3 * LENGTH, 0.7 * LENGTH]}
            animatedProps={arc}
          />
        </Svg>
      </ReanimatedBox>
      <ReanimatedBox style={icon}>
        <Icon name={shownName} sizeInPixels={36} />
      </ReanimatedBox>
    </ReanimatedBox>
  );
}

/** `ring` is 0 without a ring, 1 for a whole one, and from 2 to 3 for dashes that grow and shrink. */
function useRing(motion: Props["motion"]) {
  const isStill = useReducedMotion();
  const rotation = useSharedValue(0);
  const ring = useSharedValue(0);
  const bounce = useSharedValue(0);

  useEffect(() => {
    if (motion === "spin" && !isStill) {
      ring.set(withTiming(1, TO_DASHES));
      const turns = withRepeat(withSequence(withTiming(0, AT_ONCE), withTiming(-355, TURN)), -1);
      rotation.set(withSequence(withTiming(0, AT_ONCE), withTiming(-720, SWING), turns));
      return;
    }
    ring.set(withTiming(2, TO_DASHES));
    rotation.set(0);
    if (isStill) return;
    if (!motion) {
      bounce.set(withSequence(withTiming(0, AT_ONCE), withTiming(1, BOUNCE)));
      return;
    }
    let angle = 0;
    const timer = setInterval(() => {
      angle += 11;
      ring.set(withSequence(withTiming(2, AT_ONCE), withTiming(3, PULSE)));
      rotation.set(withDelay(PAUSE, withTiming(angle, ADVANCE)));
    }, STEP);
    return () => clearInterval(timer);
  }, [motion, isStill, rotation, ring, bounce]);
  return { rotation, ring, bounce };
}

/** The former icon flies off before the new one lands. */
function useLiftedIcon(name: IconName) {
  const [shownName, showName] = useState(name);
  const lift = useSharedValue(0);
  useOnValueChange(name, (latest) => {
    lift.set(
      withTiming(1, LIFT, (isFinished) => {
        if (!isFinished) return;
        scheduleOnRN(showName, latest);
        lift.set(withTiming(0, LAND));
      }),
    );
  });
  return { shownName, lift };
}
