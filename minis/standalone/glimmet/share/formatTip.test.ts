/*
 * Pairs raw tips with their short form, up to the limit: 50 characters stay, 51 become 47 and
 * three dots.
 */
import { formatTip } from "./formatTip";

test.each([
  ["Daily use of sunscreen (SPF 30 or higher)", "use of sunscreen"],
  ["gentle  daily washing", "daily washing"],
  ["Dailyness", "Dailyness"],
  ["a".repeat(50), "a".repeat(50)],
  ["a".repeat(51), `${"a".repeat(47)}...`],
  [undefined, ""],
])("the tip %s is short", (tip, short) => {
  expect(formatTip(tip)).toBe(short);
});
