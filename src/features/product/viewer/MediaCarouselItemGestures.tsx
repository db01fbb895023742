import { type ReactNode, useState } from "react";
import {
  GestureDetector,
  useExclusiveGestures,
  usePanGesture,
  usePinchGesture,
  useSimultaneousGestures,
  useTapGesture,
} from "react-native-gesture-handler";
import {
  clamp,
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import { useActions } from "@/core/state/hooks";
import { STANDARD_EASING } from "@/core/theme/motion";
import { Box } from "@/shared/components/box/Box";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { BROWSER_SCROLLING } from "@/shared/components/touchable/browserScrolling";
import { getEdges, keepWithin, MAX_SCALE, MIN_SCALE, shiftTo, ZOOM_TARGET_SCALE } from "./zoom";

interface Props {
  onZoomIn?: () => void;
  onZoomOut?: () => void;
  /** A picture. */
  children: ReactNode;
}

const ANIMATION_CONFIG = { duration: 250, easing: STANDARD_EASING };
const MIDDLE = { x: 0, y: 0 };

/** Fills its parent. Zooms a picture by two fingers or a double tap, and moves it under one. */
export function MediaCarouselItemGestures({ onZoomIn, onZoomOut, children }: Props) {
  const [isZoomed, setZoomed] = useState(false);
  const scale = useSharedValue(MIN_SCALE);
  /** What the next pinch starts from. */
  const lastScale = useSharedValue(MIN_SCALE);
  /** Of the picture's middle from the frame's. */
  const translation = useSharedValue(MIDDLE);
  /** The same, where a drag began. */
  const origin = useSharedValue(MIDDLE);
  /** Where the fingers' middle lies on the picture, from its own middle at the scale that the pinch starts from. */
  const pinchOrigin = useSharedValue(MIDDLE);
  const frame = useSharedValue({ width: 0, height: 0 });
  const picture = useSharedValue({ width: 0, height: 0 });

  const { send } = useActions(() => ({
    zoomChanged(isIn: boolean) {
      setZoomed(isIn);
      if (isIn) onZoomIn?.();
      else onZoomOut?.();
    },
  }));
  useAnimatedReaction(
    () => scale.get() > MIN_SCALE,
    (isIn, wasIn) => {
      if (isIn !== (wasIn ?? false)) scheduleOnRN(send.zoomChanged, isIn);
    },
  );

  function settle(target: number, place: { x: number; y: number }) {
    "worklet";
    lastScale.set(target);
    if (scale.get() !== target) scale.set(withTiming(target, ANIMATION_CONFIG));
    const { x, y } = translation.get();
    if (x !== place.x || y !== place.y) translation.set(withTiming(place, ANIMATION_CONFIG));
  }

  const scrolling = isZoomed ? "none" : "pan-x";
  const pinch = usePinchGesture({
    [BROWSER_SCROLLING]: scrolling,
    onActivate: ({ focalX, focalY }) => {
      const { width, height } = frame.get();
      const { x, y } = translation.get();
      pinchOrigin.set({ x: focalX - width / 2 - x, y: focalY - height / 2 - y });
    },
    onUpdate: ({ numberOfPointers, scale: change, focalX, focalY }) => {
      if (numberOfPointers !== 2) return;
      const wanted = lastScale.get() * change;
      scale.set(clamp(wanted, MIN_SCALE, MAX_SCALE));
      if (wanted < MIN_SCALE) return;
      const { width, height } = frame.get();
      const growth = scale.get() / lastScale.get();
      // What lay between the fingers stays there.
      translation.set({
        x: focalX - width / 2 - pinchOrigin.get().x * growth,
        y: focalY - height / 2 - pinchOrigin.get().y * growth,
      });
    },
    onDeactivate: () => {
      const reached = scale.get();
      settle(reached, keepWithin(translation.get(), getEdges(reached, picture.get(), frame.get())));
    },
  });
  const pan = usePanGesture({
    [BROWSER_SCROLLING]: scrolling,
    // Else the swipe belongs to the list.
    enabled: isZoomed,
    maxPointers: 1,
    onActivate: () => origin.set(translation.get()),
    onUpdate: ({ translationX, translationY }) => {
      const { x, y } = origin.get();
      const edges = getEdges(scale.get(), picture.get(), frame.get());
      translation.set(keepWithin({ x: x + translationX, y: y + translationY }, edges));
    },
  });
  const doubleTap = useTapGesture({
    [BROWSER_SCROLLING]: scrolling,
    numberOfTaps: 2,
    onActivate: (point) => {
      if (lastScale.get() > MIN_SCALE) settle(MIN_SCALE, MIDDLE);
      else settle(ZOOM_TARGET_SCALE, shiftTo(point, picture.get(), frame.get()));
    },
  });

  const style = useAnimatedStyle(() => {
    const { x, y } = translation.get();
    return { transform: [{ translateX: x }, { translateY: y }, { scale: scale.get() }] };
  });
  return (
    <GestureDetector gesture={useExclusiveGestures(doubleTap, useSimultaneousGestures(pinch, pan))}>
      {/* It stands still: the fingers' places are told from it. */}
      <Box
        flex={1}
        justifyContent="center"
        collapsable={false}
        onLayout={({ nativeEvent: { layout } }) => frame.set({ width: layout.width, height: layout.height })}
      >
        <ReanimatedBox
          alignSelf="center"
          onLayout={({ nativeEvent: { layout } }) =>
            picture.set({ width: layout.width, height: layout.height })
          }
          style={style}
        >
          {children}
        </ReanimatedBox>
      </Box>
    </GestureDetector>
  );
}
