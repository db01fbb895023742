/*
 * Holds the orders for products with their labels. The tuple type demands at least one entry, so
 * sortOptions[0] can serve as the default without a check.
 */
import type { ProductSearch } from "@app/minis-sdk";

export type SortBy = NonNullable<ProductSearch["sortBy"]>;

interface SortOption {
  label: string;
  value: SortBy;
}

/** The first is the usual one. */
export const sortOptions: readonly [SortOption, ...SortOption[]] = [
  { label: "Relevance", value: "RELEVANCE" },
  { label: "Most recent", value: "MOST_RECENT" },
  { label: "Price: low to high", value: "PRICE_LOW_TO_HIGH" },
  { label: "Price: high to low", value: "PRICE_HIGH_TO_LOW" },
];
