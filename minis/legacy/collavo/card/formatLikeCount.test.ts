/*
 * Checks like counts around the points where the unit changes.
 */
import { formatLikeCount } from "./formatLikeCount";

// 999,950 would round to 1000K, so it has to read 1M.
test.each([
  [999, "999"],
  [1000, "1K"],
  [1240, "1.2K"],
  [999_950, "1M"],
])("%d likes are %s", (count, text) => {
  expect(formatLikeCount(count)).toBe(text);
});
