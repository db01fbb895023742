import { cellKey } from "./geometry";
import type { CanvasCell } from "./ProductCanvasContext";

/** One of the cards that take turns in showing the cells in view. */
export interface PoolEntry {
  poolIndex: number;
  gridX?: number;
  gridY?: number;
  productId?: string;
  isVisible: boolean;
}

/** The cells by their `cellKey`. */
export type GridLookup = Readonly<Record<string, CanvasCell>>;

export interface GridSize {
  cols: number;
  rows: number;
}

function freeEntry(poolIndex: number): PoolEntry {
  "worklet";
  return { poolIndex, gridX: undefined, gridY: undefined, productId: undefined, isVisible: false };
}

export const freePool = (poolSize: number) =>
  Array.from({ length: poolSize }, (_, index) => freeEntry(index));

/**
 * Hands the cards to the cells around the centre. A card whose cell stays in view keeps it, and its entry stays the
 * same object; the others go to the cells that come into view, the first ones first.
 */
export function computeNewPoolWorklet(
  pool: readonly PoolEntry[],
  centerX: number,
  centerY: number,
  gridLookup: GridLookup,
  { cols, rows }: GridSize,
  poolSize: number,
): PoolEntry[] {
  "worklet";
  const places: Record<string, number> = {};
  for (const { poolIndex, gridX, gridY } of pool) {
    if (gridX !== undefined && gridY !== undefined) places[cellKey(gridX, gridY)] = poolIndex;
  }

  const taken: Record<number, CanvasCell> = {};
  const withoutCard: CanvasCell[] = [];
  const reachX = Math.floor(cols / 2);
  const reachY = Math.floor(rows / 2);
  for (let y = centerY - reachY; y <= centerY + reachY; y += 1) {
    for (let x = centerX - reachX; x <= centerX + reachX; x += 1) {
      const key = cellKey(x, y);
      const cell = gridLookup[key];
      const place = places[key];
      if (cell && place !== undefined) taken[place] = cell;
      else if (cell) withoutCard.push(cell);
    }
  }

  let place = 0;
  for (const cell of withoutCard) {
    while (taken[place]) place += 1;
    if (place >= poolSize) break;
    taken[place] = cell;
  }

  return pool.map((entry) => {
    const cell = taken[entry.poolIndex];
    if (!cell) return entry.isVisible ? freeEntry(entry.poolIndex) : entry;
    const { x, y, productId } = cell;
    const isSame = entry.isVisible && entry.gridX === x && entry.gridY === y && entry.productId === productId;
    return isSame ? entry : { poolIndex: entry.poolIndex, gridX: x, gridY: y, productId, isVisible: true };
  });
}
