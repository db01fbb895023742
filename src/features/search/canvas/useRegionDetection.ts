import { debounce } from "es-toolkit/function/debounce";
import { useEffect, useMemo } from "react";
import { type SharedValue, useAnimatedReaction, useSharedValue } from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import { cellKey } from "./geometry";
import type { CanvasCell } from "./ProductCanvasContext";
import { type Offsets, useCenterCell } from "./useCenterCell";

interface Options extends Offsets {
  grid: readonly CanvasCell[];
  /** While true nothing is detected: the canvas only passes by. */
  isNavigating: SharedValue<boolean>;
  /** Keep its identity. Where no cell is, there is no region. */
  onRegionChange?: (region: string | undefined) => void;
}

/** In milliseconds. */
const QUIET_TIME = 100;

/** Tells which region is in the middle of the screen, once the canvas moves no further. */
export function useRegionDetection({ grid, isNavigating, onRegionChange, ...offsets }: Options) {
  const { centerX, centerY } = useCenterCell(offsets);
  const currentRegion = useSharedValue<string | undefined>("");
  const regions = useMemo(
    () => new Map(grid.map(({ x, y, regions: [first] }) => [cellKey(x, y), first || "unknown"])),
    [grid],
  );
  const detect = useMemo(
    () =>
      debounce((x: number, y: number) => {
        const region = regions.get(cellKey(x, y));
        if (region === currentRegion.get()) return;
        currentRegion.set(region);
        onRegionChange?.(region);
      }, QUIET_TIME),
    [regions, currentRegion, onRegionChange],
  );
  useEffect(() => () => detect.cancel(), [detect]);

  useAnimatedReaction(
    () => ({ x: centerX.get(), y: centerY.get(), isPassing: isNavigating.get() }),
    (now, before) => {
      const isSame = now.x === before?.x && now.y === before.y && now.isPassing === before.isPassing;
      if (!isSame && !now.isPassing) scheduleOnRN(detect, now.x, now.y);
    },
    [detect],
  );
  return { currentRegion, centerX, centerY };
}
