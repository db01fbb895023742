import type { Transform } from "../board";
import { itemAt } from "../editor/grip";
import { moveItemBackwardIntelligently, moveItemForwardIntelligently } from "./layers";
import { fitToCanvas } from "./transforms";

const at = (translateX: number, scale = 1, rotation = 0): Transform => ({
  translateX,
  translateY: 0,
  scale,
  rotation,
});
const items = ["A", "B", "C", "D"].map((id) => ({ id, rezeId: "", imageUrl: "" }));

test.each([
  ["over the next that it overlaps", "forward", "A", { A: at(0), B: at(900), C: at(500), D: at(50) }, "DBCA"],
  [
    "one that it only touches counts",
    "forward",
    "A",
    { A: at(0), B: at(900), C: at(200), D: at(50) },
    "CBAD",
  ],
  [
    "over its neighbour where it overlaps nothing",
    "forward",
    "A",
    { A: at(0), B: at(300), C: at(600), D: at(900) },
    "BACD",
  ],
  ["the top item stays", "forward", "D", { C: at(0), D: at(0) }, "ABCD"],
  [
    "under the next that it overlaps",
    "backward",
    "D",
    { A: at(0), B: at(900), C: at(500), D: at(50) },
    "DBCA",
  ],
  ["an unknown one changes nothing", "backward", "X", {}, "ABCD"],
] as const)("layers: %s", (_, direction, id, transforms, order) => {
  const move = direction === "forward" ? moveItemForwardIntelligently : moveItemBackwardIntelligently;
  expect(
    move(items, id, transforms)
      .map((item) => item.id)
      .join(""),
  ).toBe(order);
});

test("a board lies on a wider phone as it lay on its own", () => {
  const [item] = items;
  const canvas = { items: item ? [item] : [], transforms: { A: at(95, 0.5, 1) }, width: 390 };
  const { A } = fitToCanvas(canvas, 780).transforms;
  // Its middle was the canvas's.
  expect(A).toEqual({ translateX: 290, translateY: 100, scale: 1, rotation: 1 });
  expect(fitToCanvas(canvas, 390).transforms).toEqual(canvas.transforms);
});

test.each([
  ["the uppermost of two", { x: 100, y: 100 }, { A: at(0), B: at(20) }, "B"],
  ["nothing beside them", { x: 400, y: 100 }, { A: at(0), B: at(20) }, undefined],
  ["a corner that only a turned one has", { x: -30, y: 100 }, { A: at(0, 1, Math.PI / 4), B: at(500) }, "A"],
  ["a tiny one near its middle", { x: 118, y: 100 }, { A: at(0, 0.05), B: at(500) }, "A"],
] as const)("a finger takes %s", (_, point, transforms, id) => {
  const placed = Object.entries(transforms).map(([name, transform]) => ({ id: name, transform }));
  expect(itemAt(point, placed)?.id).toBe(id);
});
