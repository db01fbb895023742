import { type ReactNode, useRef, useState } from "react";
import { type HostInstance, StyleSheet, useWindowDimensions } from "react-native";
import {
  interpolate,
  makeMutable,
  useAnimatedStyle,
  withDelay,
  withSequence,
  withTiming,
} from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import { useEventBusConsumer } from "@/core/eventBus";
import { INCOMING_EASING, STANDARD_EASING } from "@/core/theme/motion";
import { Box } from "@/shared/components/box/Box";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { FastImageWithCachedPreview } from "@/shared/components/images/FastImageWithCachedPreview";
import { FLOATING_TAB_ITEM_HEIGHT } from "../constants";

/** The product's image appears until 1, flies to the cart button until 2, and the button swells until 4. */
export const addToCartAnimationProgress = makeMutable(0);

const IMAGE_SIZE = 144;
/** Small enough for the button to hide it. */
const LANDED_SIZE = 32;
/** Of the screen's height: where the image appears. */
const START_HEIGHT = 0.42;

const flight = (landed: () => void) =>
  withSequence(
    withTiming(1, { duration: 250, easing: INCOMING_EASING }),
    withDelay(100, withTiming(2, { duration: 450, easing: STANDARD_EASING })),
    withTiming(4, { duration: 300 }, (isDone) => {
      if (isDone) scheduleOnRN(landed);
    }),
  );

interface Flight {
  imageUrl: string;
  /** From the button to where the image appears. */
  x: number;
  y: number;
}

/** Lets the image of a product that was put into the cart fly into the cart button, its child. */
export function AddToCartAnimation({ children }: { children: ReactNode }) {
  const window = useWindowDimensions();
  const button = useRef<HostInstance>(null);
  const [flying, setFlying] = useState<Flight>();
  const progress = addToCartAnimationProgress;

  useEventBusConsumer({
    eventId: "added_to_cart",
    observer: ({ variantImageUrl: imageUrl, disableAnimation }) => {
      if (!imageUrl || disableAnimation) return;
      button.current?.measureInWindow((x, y, width, height) => {
        setFlying({
          imageUrl,
          x: window.width / 2 - (x + width / 2),
          y: window.height * START_HEIGHT - (y + height / 2),
        });
        progress.set(0);
        progress.set(flight(() => setFlying(undefined)));
      });
    },
  });

  const { x = 0, y = 0 } = flying ?? {};
  const imageStyle = useAnimatedStyle(() => {
    const step = progress.get();
    const flown = interpolate(step, [1, 2], [0, 1], "clamp");
    return {
      opacity: interpolate(step, [0, 1], [0, 1], "clamp"),
      transform: [
        { translateX: x * (1 - flown) },
        // Falls like something thrown.
        { translateY: y * (1 - flown * flown) },
        { scale: interpolate(step, [0, 1, 2], [0.25, 1, LANDED_SIZE / IMAGE_SIZE], "clamp") },
      ],
    };
  }, [x, y]);
  const buttonStyle = useAnimatedStyle(() => ({
    transform: [{ scale: interpolate(progress.get(), [2, 3, 4], [1, 1.3, 1], "clamp") }],
  }));

  return (
    <Box ref={button} collapsable={false} alignItems="center" height={FLOATING_TAB_ITEM_HEIGHT}>
      {flying && (
        <ReanimatedBox pointerEvents="none" style={[styles.image, imageStyle]}>
          <FastImageWithCachedPreview source={{ uri: flying.imageUrl }} style={StyleSheet.absoluteFill} />
        </ReanimatedBox>
      )}
      <ReanimatedBox style={buttonStyle}>{children}</ReanimatedBox>
    </Box>
  );
}

const styles = StyleSheet.create({
  image: {
    position: "absolute",
    top: (FLOATING_TAB_ITEM_HEIGHT - IMAGE_SIZE) / 2,
    width: IMAGE_SIZE,
    height: IMAGE_SIZE,
    borderRadius: 16,
    overflow: "hidden",
  },
});
