import { countRemainingItems } from "./remainingItems";

const line = (id: string, quantity: number | null) => ({ id, quantity });

test.each([
  ["the third line is missing", [line("a", 3), line("b", 2)], 1],
  ["a part of the second is missing too", [line("a", 3), line("b", 1)], 2],
  ["all is there", [line("a", 3), line("b", 2), line("c", 1)], 0],
  ["what wasn't ordered counts nothing", [line("x", 9)], 3],
])("%s", (_, packed, remaining) => {
  expect(countRemainingItems([line("a", 3), line("b", 2), line("c", 1)], packed)).toBe(remaining);
});
