import { type ReadonlySignal, useComputed, useSignal, useSignalEffect } from "@preact/signals-react";
import { useAnimatedReaction, useSharedValue } from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import { useActions, useConst } from "@/core/state/hooks";
import { computeNewPoolWorklet, freePool, type GridLookup, type PoolEntry } from "./cardPool";
import { useGridNavigationContext } from "./GridNavigationContext";
import { cellKey } from "./geometry";
import type { CanvasCell } from "./ProductCanvasContext";
import { type Offsets, useCenterCell } from "./useCenterCell";

/** So many times the cards in view: cells that come into view get one before others have left. */
const POOL_BUFFER_MULTIPLIER = 1.5;

interface Options extends Offsets {
  grid: ReadonlySignal<readonly CanvasCell[] | undefined>;
}

/** A fixed number of cards for a canvas of any size. Moving it hands them on, and neither makes nor removes any. */
export function useRecyclerVirtualization({ grid, ...offsets }: Options) {
  const { visibleGridSize } = useGridNavigationContext();
  const poolSize = Math.ceil(
    visibleGridSize.cols * visibleGridSize.rows * Math.max(1, POOL_BUFFER_MULTIPLIER),
  );
  const firstPool = useConst(() => freePool(poolSize));
  const pool = useSignal<readonly PoolEntry[]>(firstPool);
  const lookup = useComputed(
    (): GridLookup => Object.fromEntries((grid.value ?? []).map((cell) => [cellKey(cell.x, cell.y), cell])),
  );
  // What the UI thread knows of both.
  const uiPool = useSharedValue<readonly PoolEntry[]>(firstPool);
  const uiLookup = useSharedValue<GridLookup>({});
  const previousCenter = useSharedValue({ x: 0, y: 0 });
  const { centerX, centerY } = useCenterCell(offsets);

  useSignalEffect(() => uiLookup.set(lookup.value));
  useSignalEffect(() => {
    if (pool.value.some(({ isVisible }) => isVisible)) return;
    const around = computeNewPoolWorklet(pool.value, 0, 0, lookup.value, visibleGridSize, poolSize);
    // All cells can be far away from there.
    if (!around.some(({ isVisible }) => isVisible)) return;
    uiPool.set(around);
    pool.value = around;
  });

  const { send } = useActions(() => ({
    show(next: readonly PoolEntry[]) {
      pool.value = next;
    },
  }));
  useAnimatedReaction(
    () => ({ x: centerX.get(), y: centerY.get() }),
    ({ x, y }) => {
      const before = previousCenter.get();
      if (x === before.x && y === before.y) return;
      previousCenter.set({ x, y });
      const next = computeNewPoolWorklet(uiPool.get(), x, y, uiLookup.get(), visibleGridSize, poolSize);
      uiPool.set(next);
      scheduleOnRN(send.show, next);
    },
  );
  return { pool, centerX, centerY };
}
