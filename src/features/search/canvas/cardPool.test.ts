import { computeNewPoolWorklet, freePool, type GridLookup, type GridSize, type PoolEntry } from "./cardPool";
import { cellKey } from "./geometry";

const rowOf = (...xs: number[]): GridLookup =>
  Object.fromEntries(
    xs.map((x) => [cellKey(x, 0), { x, y: 0, productId: `p${x}`, regions: [], isCenter: false }]),
  );
const shown = (pool: readonly PoolEntry[]) => pool.map(({ gridX, isVisible }) => (isVisible ? gridX : null));

test("cards stay with the cells in view, and the first free ones go to those that come into view", () => {
  const size: GridSize = { cols: 3, rows: 1 };
  const lookup = rowOf(-2, -1, 0, 1, 2);
  const around = (x: number, pool: PoolEntry[]) => computeNewPoolWorklet(pool, x, 0, lookup, size, 4);

  const first = around(0, freePool(4));
  expect(shown(first)).toEqual([-1, 0, 1, null]);
  const toTheRight = around(1, first);
  expect(shown(toTheRight)).toEqual([2, 0, 1, null]);
  expect(toTheRight[1]).toBe(first[1]);
  expect(toTheRight[2]).toBe(first[2]);
  expect(shown(around(-1, toTheRight))).toEqual([-2, 0, -1, null]);
  // Beyond the edge.
  expect(shown(around(3, toTheRight))).toEqual([2, null, null, null]);
});

test("a cell with another product is drawn anew, and one too many gets no card", () => {
  const size: GridSize = { cols: 3, rows: 1 };
  const pool = computeNewPoolWorklet(freePool(2), 0, 0, rowOf(-1, 0, 1), size, 2);
  expect(shown(pool)).toEqual([-1, 0]);
  const lookup = rowOf(-1, 0, 1);
  const changed = { ...lookup, "0,0": { ...lookup["0,0"], productId: "other" } } as GridLookup;
  const next = computeNewPoolWorklet(pool, 0, 0, changed, size, 2);
  expect(next[0]).toBe(pool[0]);
  expect(next[1]?.productId).toBe("other");
});
