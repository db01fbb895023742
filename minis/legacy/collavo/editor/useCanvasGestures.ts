import { useCallback, useEffect } from "react";
import {
  usePanGesture,
  usePinchGesture,
  useRotationGesture,
  useSimultaneousGestures,
} from "react-native-gesture-handler";
import { clamp, type SharedValue, useSharedValue } from "react-native-reanimated";
import { scheduleOnRN, scheduleOnUI } from "react-native-worklets";
import type { Transform } from "../board";
import { itemAt, type Placed } from "./grip";

/** What the fingers hold, where they have moved it. */
export type Held = SharedValue<Placed | null>;

interface Options {
  placed: readonly Placed[];
  /** Two fingers beside all items grow and turn this one. */
  focused: Placed | undefined;
  width: number;
  height: number;
  onTransformChange: (itemId: string, transform: Transform) => void;
}

/**
 * Moves an item with one finger, and grows and turns it with two, all at once. The gestures belong to the canvas, so
 * that the second finger need not find room on the item.
 */
export function useCanvasGestures({ placed, focused, width, height, onTransformChange }: Options) {
  const held: Held = useSharedValue<Placed | null>(null);
  const runningGestures = useSharedValue(0);
  const touched = useSharedValue({ x: 0, y: 0 });

  const release = useCallback(() => {
    "worklet";
    if (runningGestures.get() === 0) held.set(null);
  }, [held, runningGestures]);
  // By now the items lie where they were left, or where somebody else has put them.
  // biome-ignore lint/correctness/useExhaustiveDependencies(placed): see above
  useEffect(() => scheduleOnUI(release), [placed, release]);

  function begin(fallback?: Placed) {
    "worklet";
    if (runningGestures.get() === 0) held.set(null);
    runningGestures.set(runningGestures.get() + 1);
    if (!held.get()) held.set(itemAt(touched.get(), placed) ?? fallback ?? null);
  }
  function change(changes: (transform: Transform) => Partial<Transform>) {
    "worklet";
    const item = held.get();
    if (item) held.set({ id: item.id, transform: { ...item.transform, ...changes(item.transform) } });
  }
  function end() {
    "worklet";
    runningGestures.set(runningGestures.get() - 1);
    const item = held.get();
    if (item && runningGestures.get() === 0) scheduleOnRN(onTransformChange, item.id, item.transform);
  }

  const pan = usePanGesture({
    onBegin: ({ x, y }) => touched.set({ x, y }),
    onActivate: () => begin(),
    onUpdate: ({ x, y, changeX, changeY }) =>
      // What is held stays in sight, however far the finger goes.
      change(({ translateX, translateY }) => ({
        translateX: translateX + clamp(x, 0, width) - clamp(x - changeX, 0, width),
        translateY: translateY + clamp(y, 0, height) - clamp(y - changeY, 0, height),
      })),
    onDeactivate: end,
  });
  const pinch = usePinchGesture({
    onActivate: () => begin(focused),
    onUpdate: ({ scaleChange }) => change(({ scale }) => ({ scale: scale * scaleChange })),
    onDeactivate: end,
  });
  const turn = useRotationGesture({
    onActivate: () => begin(focused),
    onUpdate: ({ rotationChange }) => change(({ rotation }) => ({ rotation: rotation + rotationChange })),
    onDeactivate: end,
  });
  return { held, gesture: useSimultaneousGestures(pan, pinch, turn) };
}
