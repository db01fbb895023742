import "@/app/texts";
import { ProductReviewsSortBy } from "@app/schema";
import { filtersStateToQueryArgs, isEqualReviewsFilter, withChosen } from "./reviewsFilters";

const size = { name: "Size", values: ["S", "M"] };

test("what is chosen narrows the reviews, and nothing chosen leaves them all", () => {
  const start = { sortBy: ProductReviewsSortBy.RECOMMENDED };
  const chosen = withChosen(withChosen(withChosen(start, "rating", "5"), "rating", "4"), "variant", "M");
  expect(filtersStateToQueryArgs(chosen, size)).toEqual({
    filter: { rating: [5, 4], selectedOptions: [[{ name: "Size", value: "M" }]] },
    sortBy: "RECOMMENDED",
  });
  const emptied = withChosen(withChosen(withChosen(chosen, "rating", "5"), "rating", "4"), "variant", "M");
  expect(isEqualReviewsFilter(emptied, start)).toBe(true);
  expect(filtersStateToQueryArgs({}).sortBy).toBe("DATE_DESC");
});
