import { render, screen } from "@testing-library/react-native";
import { ProgressBar } from "./ProgressBar";
import { tinted } from "./vectorSource";

test.each([
  [0.256, 26],
  [1.7, 100],
  [Number.NaN, 0],
])("a progress of %d is read as %d percent", async (progress, percent) => {
  await render(<ProgressBar progress={progress} accessibilityLabel="To free delivery" />);
  expect(screen.getByLabelText("To free delivery")).toHaveAccessibilityValue({
    now: percent,
    min: 0,
    max: 100,
  });
});

test("an animation takes one colour, and its file stays as it is", () => {
  const fill = { ty: "fl", c: { a: 0, k: [0, 0, 0, 1] }, o: { k: 100 } };
  const source = {
    v: "5",
    fr: 30,
    ip: 0,
    op: 30,
    w: 8,
    h: 8,
    assets: [],
    layers: [{ shapes: [{ it: [fill] }] }],
  };
  expect(tinted(source, "#ff0000").layers[0].shapes[0].it[0]).toEqual({
    ...fill,
    c: { a: 0, k: [1, 0, 0, 1] },
  });
  expect(fill.c.k).toEqual([0, 0, 0, 1]);
  expect(tinted(source, undefined)).toEqual(source);
});
