import type { ProductSearch } from "@app/minis-sdk";

interface ProductTab {
  label: string;
  categoryIndex: number;
  searchConfig: Pick<ProductSearch, "sortBy" | "first" | "filters">;
}

/** The three ways to look at the products for an ingredient. The first one's are saved with the analysis. */
export const productTabs: readonly [ProductTab, ...ProductTab[]] = [
  {
    label: "Suggested",
    categoryIndex: 0,
    searchConfig: { sortBy: "RELEVANCE", first: 10, filters: { minimumRating: 3, available: true } },
  },
  {
    label: "Budget Friendly",
    categoryIndex: 1,
    searchConfig: { sortBy: "RELEVANCE", first: 10, filters: { available: true } },
  },
  {
    label: "Top Rated",
    categoryIndex: 2,
    searchConfig: { sortBy: "RELEVANCE", first: 10, filters: { minimumRating: 4, available: true } },
  },
];

/** Of the tab whose products stand in the order of their prices. */
export const getBudgetFriendlyCategoryIndex = () =>
  productTabs.find(({ label }) => label === "Budget Friendly")?.categoryIndex ?? 1;
