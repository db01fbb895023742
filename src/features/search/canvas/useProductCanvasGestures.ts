import { useSignal, useSignalEffect } from "@preact/signals-react";
import { useEffect, useRef } from "react";
import { usePanGesture } from "react-native-gesture-handler";
import { clamp, Easing, useSharedValue, withDecay, withTiming } from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import { useActions } from "@/core/state/hooks";
import { useGridNavigationContext } from "./GridNavigationContext";
import { STEP_X, STEP_Y } from "./geometry";
import { useRegionsContext } from "./RegionsContext";

const DECELERATION = 0.999;

/** In milliseconds, for a way of so many cells. */
function jumpDuration(distance: number) {
  if (distance >= 20) return 2500;
  return 800 + (Math.max(0, distance - 10) / 10) * 600;
}

/** Moves the canvas: under the finger, on by itself when it is let go, and to a region. */
export function useProductCanvasGestures() {
  const { gridBounds } = useGridNavigationContext();
  const { regionCenterMap } = useRegionsContext();
  const offsetX = useSharedValue(0);
  const offsetY = useSharedValue(0);
  const start = useSharedValue({ x: 0, y: 0 });
  const movementLimits = useSharedValue({ minX: 0, maxX: 0, minY: 0, maxY: 0 });
  const isNavigating = useSharedValue(false);
  const navigationTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const coastingAxes = useSharedValue(0);
  const movement = useSignal<"still" | "dragged" | "coasting">("still");

  useEffect(() => () => clearTimeout(navigationTimer.current), []);
  // The outermost cells can come to the middle of the screen.
  useSignalEffect(() => {
    const { minX, maxX, minY, maxY } = gridBounds.value;
    const limits = {
      minX: -STEP_X * maxX,
      maxX: -STEP_X * minX,
      minY: -STEP_Y * maxY,
      maxY: -STEP_Y * minY,
    };
    movementLimits.set(limits);
    offsetX.set(clamp(offsetX.get(), limits.minX, limits.maxX));
    offsetY.set(clamp(offsetY.get(), limits.minY, limits.maxY));
  });

  const { send } = useActions(() => ({
    /** Also of a touch that never becomes a drag. It has stopped what was still moving. */
    handleMovementStart() {
      movement.value = "still";
    },
    handleDrag() {
      movement.value = "dragged";
    },
    handleMovementEndInternal() {
      movement.value = "coasting";
    },
    handleRest() {
      if (movement.peek() === "coasting") movement.value = "still";
    },
    navigateToRegion(name: string) {
      const center = regionCenterMap.peek().get(name);
      if (!center) return;
      clearTimeout(navigationTimer.current);
      isNavigating.set(true);
      const from = { x: offsetX.get(), y: offsetY.get() };
      const duration = jumpDuration(Math.hypot(from.x / STEP_X + center.x, from.y / STEP_Y + center.y));
      const { minX, maxX, minY, maxY } = movementLimits.get();
      const timing = { duration, easing: Easing.out(Easing.quad) };
      offsetX.set(withTiming(clamp(-STEP_X * center.x, minX, maxX), timing));
      offsetY.set(withTiming(clamp(-STEP_Y * center.y, minY, maxY), timing));
      navigationTimer.current = setTimeout(() => isNavigating.set(false), duration);
    },
  }));

  const panGesture = usePanGesture({
    onBegin: () => {
      start.set({ x: offsetX.get(), y: offsetY.get() });
      // Ends what still moves them.
      offsetX.set(start.get().x);
      offsetY.set(start.get().y);
      scheduleOnRN(send.handleMovementStart);
    },
    onActivate: () => scheduleOnRN(send.handleDrag),
    onUpdate: ({ translationX, translationY }) => {
      const { minX, maxX, minY, maxY } = movementLimits.get();
      offsetX.set(clamp(start.get().x + translationX, minX, maxX));
      offsetY.set(clamp(start.get().y + translationY, minY, maxY));
    },
    onDeactivate: ({ velocityX, velocityY }) => {
      // First, since what moves no further rests at once.
      scheduleOnRN(send.handleMovementEndInternal);
      const { minX, maxX, minY, maxY } = movementLimits.get();
      const deceleration = DECELERATION;
      coastingAxes.set(2);
      const rest = () => {
        "worklet";
        coastingAxes.set(coastingAxes.get() - 1);
        if (coastingAxes.get() === 0) scheduleOnRN(send.handleRest);
      };
      offsetX.set(withDecay({ velocity: velocityX, deceleration, clamp: [minX, maxX] }, rest));
      offsetY.set(withDecay({ velocity: velocityY, deceleration, clamp: [minY, maxY] }, rest));
    },
  });

  return { offsetX, offsetY, isNavigating, movement, panGesture, navigateToRegion: send.navigateToRegion };
}
