import { useEffect } from "react";
import {
  cancelAnimation,
  Easing,
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withSequence,
  withTiming,
} from "react-native-reanimated";
import type { ColorToken } from "@/core/theme/colors";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { Icon } from "@/shared/components/icons/Icon";
import type { IconName } from "@/shared/components/icons/types";
import { FastImageBox } from "@/shared/components/images/FastImageBox";

export interface SpinningItemProps {
  width: number;
  height: number;
  /** The built-in picture. */
  image: { icon: IconName; color: ColorToken; background: ColorToken };
  /** The address of the one that takes its place. */
  customAsset?: string;
  scale: number;
  /** How far it leans to each side. */
  rotationDeg?: number;
  /** Milliseconds from one side to the other. */
  rotationDuration?: number;
  isPlaying: boolean;
}

const UPRIGHT = 0.5;

/** A picture that rocks. */
export function SpinningItem({
  width,
  height,
  image,
  customAsset,
  scale,
  rotationDeg = 10,
  rotationDuration = 5000,
  isPlaying,
}: SpinningItemProps) {
  const rocking = useSharedValue(UPRIGHT);
  const style = useAnimatedStyle(() => ({
    transform: [
      { rotate: `${interpolate(rocking.get(), [0, 1], [-rotationDeg, rotationDeg])}deg` },
      { scale },
    ],
  }));

  useEffect(() => {
    if (!isPlaying) return cancelAnimation(rocking);
    const leaning = { duration: rotationDuration / 2, easing: Easing.out(Easing.sin) };
    const swinging = { duration: rotationDuration, easing: Easing.inOut(Easing.sin) };
    rocking.set(UPRIGHT);
    rocking.set(withSequence(withTiming(1, leaning), withRepeat(withTiming(0, swinging), -1, true)));
  }, [isPlaying, rotationDuration, rocking]);

  return (
    <ReanimatedBox
      width={width}
      height={height}
      alignItems="center"
      justifyContent="center"
      borderRadius="radius-16"
      overflow="hidden"
      backgroundColor={image.background}
      style={style}
    >
      {customAsset ? (
        <FastImageBox source={{ uri: customAsset }} width={width} height={height} />
      ) : (
        <Icon name={image.icon} sizeInPixels={width / 2} color={image.color} />
      )}
    </ReanimatedBox>
  );
}
