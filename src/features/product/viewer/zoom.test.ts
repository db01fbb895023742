import { getEdges, keepWithin, shiftTo } from "./zoom";

test.each([
  ["square", { width: 100, height: 100 }, { x: -100, y: -30 }],
  ["wide", { width: 100, height: 80 }, { x: -100, y: -20 }],
])("a zoomed %s picture never leaves its frame", (_case, picture, shift) => {
  const frame = { width: 100, height: 200 };
  expect(shiftTo({ x: 100, y: 110 }, picture, frame)).toEqual(shift);
  expect(keepWithin({ x: 40, y: -400 }, getEdges(4, picture, frame)).x).toBe(40);
});
