import { pictureGrid } from "./pictureGrid";
import { type TimeLeft, timeLeft } from "./timeLeft";

const DAY = 86_400;

test.each<[number, TimeLeft]>([
  [8 * DAY, { kind: "long" }],
  [7 * DAY, { kind: "long" }],
  [7 * DAY - 1, { kind: "days", days: 6 }],
  [DAY + 3661, { kind: "days", days: 1 }],
  [DAY - 1, { kind: "clock", text: "23:59:59" }],
  [3725, { kind: "clock", text: "01:02:05" }],
  [65, { kind: "clock", text: "01:05" }],
  [-5, { kind: "clock", text: "00:00" }],
])("what a countdown tells %s seconds before its end", (seconds, told) => {
  expect(timeLeft(seconds * 1_000)).toEqual(told);
});

test.each([
  [0, 1, 0],
  [2, 1, 1],
  [5, 2, 4],
  [8, 3, 6],
  [12, 3, 9],
])("a grid of %s pictures has %s columns and shows %s", (count, columns, shown) => {
  expect(pictureGrid(count)).toEqual({ columns, shown });
});
