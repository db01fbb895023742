import { type ReactNode, useState } from "react";
import {
  GestureDetector,
  useExclusiveGestures,
  usePanGesture,
  usePinchGesture,
  useSimultaneousGestures,
  useTapGesture,
} from "react-native-gesture-handler";
import { clamp, useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import { useActions } from "@/core/state/hooks";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { keepWithin, MAX_SCALE, MIN_SCALE, shiftTo, ZOOM_TARGET_SCALE } from "./zoom";

interface Props {
  isGestureEnabled: boolean;
  onZoomIn?: () => void;
  onZoomOut?: () => void;
  children: ReactNode;
}

const ANIMATION_CONFIG = { duration: 250 };

/** Zooms a picture by two fingers or a double tap, and moves it under one. */
export function MediaCarouselItemGestures({ isGestureEnabled, onZoomIn, onZoomOut, children }: Props) {
  const [isZoomed, setZoomed] = useState(false);
  const scale = useSharedValue(MIN_SCALE);
  const lastScale = useSharedValue(MIN_SCALE);
  const shift = useSharedValue({ x: 0, y: 0 });
  /** Of the picture, from the fingers' middle, when a gesture begins. */
  const origin = useSharedValue({ x: 0, y: 0 });
  const size = useSharedValue({ width: 0, height: 0 });

  const { send } = useActions(() => ({
    zoomChanged(isIn: boolean) {
      if (isIn === isZoomed) return;
      setZoomed(isIn);
      if (isIn) onZoomIn?.();
      else onZoomOut?.();
    },
  }));

  function settle(target: number, place: { x: number; y: number }) {
    "worklet";
    lastScale.set(target);
    scale.set(withTiming(target, ANIMATION_CONFIG));
    shift.set(withTiming(place, ANIMATION_CONFIG));
    scheduleOnRN(send.zoomChanged, target > MIN_SCALE);
  }

  const pinch = usePinchGesture({
    enabled: isGestureEnabled,
    onActivate: ({ focalX, focalY }) => {
      const { width, height } = size.get();
      const { x, y } = shift.get();
      origin.set({ x: focalX - width / 2 - x, y: focalY - height / 2 - y });
    },
    onUpdate: ({ numberOfPointers, scale: change, focalX, focalY }) => {
      if (numberOfPointers !== 2) return;
      const wanted = lastScale.get() * change;
      const next = clamp(wanted, MIN_SCALE, MAX_SCALE);
      scale.set(next);
      if (wanted < MIN_SCALE) return;
      const { width, height } = size.get();
      const growth = next / lastScale.get();
      // What lay between the fingers stays there.
      shift.set({
        x: focalX - width / 2 - origin.get().x * growth,
        y: focalY - height / 2 - origin.get().y * growth,
      });
    },
    onDeactivate: () => {
      const reached = scale.get();
      settle(reached, keepWithin(shift.get(), reached, size.get()));
    },
  });
  const pan = usePanGesture({
    // Else the swipe belongs to the list.
    enabled: isGestureEnabled && isZoomed,
    onActivate: () => origin.set(shift.get()),
    onUpdate: ({ translationX, translationY }) => {
      const { x, y } = origin.get();
      shift.set(keepWithin({ x: x + translationX, y: y + translationY }, scale.get(), size.get()));
    },
  });
  const doubleTap = useTapGesture({
    enabled: isGestureEnabled,
    numberOfTaps: 2,
    onActivate: (point) => {
      if (lastScale.get() > MIN_SCALE) settle(MIN_SCALE, { x: 0, y: 0 });
      else settle(ZOOM_TARGET_SCALE, shiftTo(point, size.get()));
    },
  });

  const style = useAnimatedStyle(() => ({
    transform: [{ translateX: shift.get().x }, { translateY: shift.get().y }, { scale: scale.get() }],
  }));
  return (
    <GestureDetector gesture={useExclusiveGestures(doubleTap, useSimultaneousGestures(pinch, pan))}>
      <ReanimatedBox
        flex={1}
        justifyContent="center"
        onLayout={({ nativeEvent: { layout } }) => size.set({ width: layout.width, height: layout.height })}
        style={style}
      >
        {children}
      </ReanimatedBox>
    </GestureDetector>
  );
}
