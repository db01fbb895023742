import type { ComponentProps } from "react";
import Animated, {
  type SharedValue,
  useAnimatedStyle,
  useReducedMotion,
  withTiming,
  ZoomInRotate,
  ZoomOutRotate,
} from "react-native-reanimated";
import { FADE_ANIMATION } from "@/core/theme/motion";
import { ElevatedBox } from "@/shared/components/box/ElevatedBox";
import { FastImageBox } from "@/shared/components/images/FastImageBox";
import { resizeImageUrlForPixelRatio } from "@/shared/components/images/imageUrls";
import {
  type CoverImageSize,
  IMAGE_ENTRY_STAGGER_DELAY,
  IMAGE_SIZES,
  type ImagePosition,
} from "./coverLayouts";

interface Props {
  url: string;
  position?: ImagePosition;
  size: CoverImageSize;
  /** Each picture comes a little after the one before it. */
  index: number;
  enteringAnimation?: ComponentProps<typeof Animated.View>["entering"];
  disableExitAnimation?: boolean;
  /** Of the card that it lies on. */
  isPressed?: SharedValue<boolean>;
}

/** A small picture of a product, tilted, somewhere on a cover. */
export function ProductListItemImage({
  url,
  position,
  size,
  index,
  enteringAnimation,
  disableExitAnimation = false,
  isPressed,
}: Props) {
  const isStill = useReducedMotion();
  const pressStyle = useAnimatedStyle(() => ({
    transform: [{ scale: withTiming(isPressed?.get() ? 1.1 : 1, FADE_ANIMATION) }],
  }));
  if (!position) return null;
  const { x, y, rotation, zIndex } = position;
  const side = IMAGE_SIZES[size];
  const entering = enteringAnimation ?? ZoomInRotate.springify().delay(index * IMAGE_ENTRY_STAGGER_DELAY);
  return (
    <Animated.View
      entering={isStill ? undefined : entering}
      exiting={isStill || disableExitAnimation ? undefined : ZoomOutRotate}
      style={{ position: "absolute", left: `${x * 100}%`, top: `${y * 100}%`, zIndex }}
    >
      <Animated.View style={pressStyle}>
        <ElevatedBox
          shadow="xs"
          width={side}
          height={side}
          backgroundColor="bg-fill-fixed-light"
          borderRadius="radius-6"
          borderWidth={1}
          borderColor="border-image"
          style={{ transform: [{ rotate: rotation }] }}
        >
          <FastImageBox
            source={{ uri: resizeImageUrlForPixelRatio(url, side) }}
            // A second fade inside the entry can stop half way in browsers, and leave the card white.
            useCachedPreview={false}
            width="100%"
            height="100%"
            borderRadius="radius-6"
            overflow="hidden"
          />
        </ElevatedBox>
      </Animated.View>
    </Animated.View>
  );
}
