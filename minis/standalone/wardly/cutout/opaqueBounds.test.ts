import { findOpaqueBounds, fitInto } from "./opaqueBounds";

/** A picture that is empty but for one rectangle. */
function picture(width: number, height: number, [left, top, right, bottom]: number[]) {
  const rgba = new Uint8ClampedArray(width * height * 4);
  for (let y = top ?? 0; y <= (bottom ?? -1); y++) {
    for (let x = left ?? 0; x <= (right ?? -1); x++) rgba[(y * width + x) * 4 + 3] = 255;
  }
  return { width, height, rgba };
}

const box = { width: 200, height: 400 };

test.each<[string, number[], number[] | undefined]>([
  ["in the middle, with a margin", [30, 20, 69, 79], [25, 15, 74, 84]],
  ["up to the edges", [0, 0, 99, 99], [0, 0, 99, 99]],
  ["nowhere", [], undefined],
])("finds what is to be seen %s", (_, visible, expected) => {
  const bounds = findOpaqueBounds(picture(100, 100, visible));
  expect(bounds && [bounds.left, bounds.top, bounds.right, bounds.bottom]).toEqual(expected);
});

test("clothes fill the box, whatever their picture leaves empty", () => {
  const bounds = findOpaqueBounds(picture(100, 100, [30, 20, 69, 79]));
  // 50 by 70 pixels, four times as large.
  expect(fitInto(box, { width: 100, height: 100 }, bounds)).toEqual({
    left: -100,
    top: 0 + (400 - 280) / 2 - 15 * 4,
    width: 400,
    height: 400,
  });
});

test("a picture with no more than a speck is shown whole", () => {
  const bounds = findOpaqueBounds(picture(400, 400, [200, 200, 201, 201]));
  expect(fitInto(box, { width: 400, height: 400 }, bounds)).toEqual({
    left: 10,
    top: 110,
    width: 180,
    height: 180,
  });
});
