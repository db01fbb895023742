import { getFormattedHexColor } from "./overlayColors";

test.each([
  [undefined, "#000000"],
  ["#A1B2C3d4", "#a1b2c3"],
  ["#fa0", "#ffaa00"],
  ["hsl(120, 100%, 50%)", "#00ff00"],
  ["rgba(255, 0, 0, 0.5)", "#ff0000"],
  ["tomato", "#ff6347"],
  ["no colour", "#000000"],
])("%s takes an alpha as %s", (color, hex) => {
  expect(getFormattedHexColor(color)).toBe(hex);
});
