import "@/app/texts";
import { localizeTotalReviewsCount, normalizeRating } from "./rating";

test.each([
  [0, "0"],
  [3.88, "3.9"],
  [4.05, "4.1"],
  [4.449, "4.4"],
  [4.96, "5"],
])("an average of %d reads %s", (rating, text) => expect(normalizeRating(rating, "en")).toBe(text));

test("an average as Germans write it", () => expect(normalizeRating(3.88, "de-DE")).toBe("3,9"));

test.each([
  [0, "0"],
  [999, "999"],
  [1000, "1K"],
  [1099, "1K"],
  [1100, "1.1K"],
  [999_999, "999.9K"],
  [1_234_567, "1.2M"],
  [999_999_999, "999.9M"],
  [1_000_000_000, "1B"],
])("%d reviews read %s", (count, text) => expect(localizeTotalReviewsCount(count)).toBe(text));
