import { useEffect, useState } from "react";
import { StyleSheet } from "react-native";
import {
  Easing,
  interpolate,
  useAnimatedStyle,
  useReducedMotion,
  useSharedValue,
  withDelay,
  withSequence,
  withSpring,
  withTiming,
} from "react-native-reanimated";
import { Box } from "@/shared/components/box/Box";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { Icon } from "@/shared/components/icons/Icon";
import type { IconName } from "@/shared/components/icons/types";
import type { ColorToken } from "@/shared/components/theme/theme";

const SIZE = 160;
const TURN_EVERY = 2000;
const REST = 620;
const OUT = { stiffness: 900, damping: 120, mass: 3 };
const BACK = { stiffness: 900, damping: 120, mass: 4 };

/** Two saved products that take turns in front. */
export function FavoriteScreenEmptyRotatingCards() {
  const [isFirstInFront, setFirstInFront] = useState(false);
  const isStill = useReducedMotion();
  useEffect(() => {
    if (isStill) return;
    const timer = setInterval(() => setFirstInFront((isFirst) => !isFirst), TURN_EVERY);
    return () => clearInterval(timer);
  }, [isStill]);
  return (
    <Box testID="favorite-screen-empty-rotating-cards" width={SIZE} height={SIZE} aria-hidden>
      <Card icon="gift" color="bg-fill-tertiary" isInFront={isFirstInFront} isStill={isStill} />
      <Card icon="tag" color="bg-fill-secondary" isInFront={!isFirstInFront} isStill={isStill} />
    </Box>
  );
}

interface Props {
  icon: IconName;
  color: ColorToken;
  isInFront: boolean;
  isStill: boolean;
}

/** From the front (0) it slides out (1) and behind the other card (2), and then comes forward again (3). */
function Card({ icon, color, isInFront, isStill }: Props) {
  const progress = useSharedValue(isInFront ? 0 : 2);
  const layer = useSharedValue(isInFront ? 1 : 0);
  useEffect(() => {
    if (isStill) return;
    if (isInFront) {
      layer.set(3);
      progress.set(0);
      progress.set(
        withDelay(
          REST,
          withSequence(
            withSpring(1, OUT, (isDone) => {
              if (isDone) layer.set(0);
            }),
            withSpring(2, BACK),
          ),
        ),
      );
    } else {
      layer.set(1);
      progress.set(2);
      progress.set(withDelay(REST, withSpring(3, BACK)));
    }
  }, [isInFront, isStill, progress, layer]);

  const style = useAnimatedStyle(() => {
    const at = (values: number[]) => interpolate(progress.get(), [0, 1, 2, 3], values, "clamp");
    return {
      zIndex: layer.get(),
      transform: [
        { translateX: at([0, SIZE, 5, 0]) },
        { translateY: at([0, -4, -10, 0]) },
        { rotate: `${at([-2, -4, 4, -2])}deg` },
        { scale: at([1, 0.98, 0.92, 1]) },
      ],
    };
  });
  return (
    <ReanimatedBox
      testID="favorite-screen-empty-rotating-cards-card"
      alignItems="center"
      justifyContent="center"
      borderRadius="radius-12"
      borderWidth={1}
      borderColor="border-image"
      backgroundColor={color}
      style={[StyleSheet.absoluteFill, style]}
    >
      <Icon name={icon} sizeInPixels={64} color="text-tertiary" />
      <HeartBadge isBumping={isInFront && !isStill} />
    </ReanimatedBox>
  );
}

function HeartBadge({ isBumping }: { isBumping: boolean }) {
  const bump = useSharedValue(0);
  useEffect(() => {
    if (!isBumping) return;
    bump.set(
      withSequence(
        withTiming(1, { duration: 210, easing: Easing.poly(4) }),
        withTiming(0, { duration: 600, easing: Easing.in(Easing.sin) }),
      ),
    );
  }, [isBumping, bump]);
  const scaled = useAnimatedStyle(() => ({ transform: [{ scale: 1 + 0.2 * bump.get() }] }));
  const filled = useAnimatedStyle(() => ({ opacity: bump.get() }));
  return (
    <ReanimatedBox
      position="absolute"
      width={32}
      height={32}
      alignItems="center"
      justifyContent="center"
      overflow="hidden"
      borderRadius="radius-max"
      backgroundColor="bg-overlay-fixed-icon"
      style={[{ right: 12, bottom: 12 }, scaled]}
    >
      <ReanimatedBox backgroundColor="bg-fill-brand" style={[StyleSheet.absoluteFill, filled]} />
      <Icon name="favorites-filled" size="m" color="text-fixed-light" />
    </ReanimatedBox>
  );
}
