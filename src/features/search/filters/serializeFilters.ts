import type { ProductFilterInput } from "@app/schema";
import type { Country, FiltersState } from "./filtersState";

/** The query is an argument of its own, and addresses stay in the wallet. */
const SKIPPED_KEYS = new Set(["query", "selectedAddressId"]);

/** The filters as the server takes them, always in the same order, so that equal searches are answered from the cache. */
export const serializeFiltersV2 = (filters: FiltersState): ProductFilterInput[] =>
  Object.keys(filters)
    .sort()
    .filter((key) => !SKIPPED_KEYS.has(key) && filters[key] !== undefined)
    .map((key) => ({ key, value: serializeValue(key, filters) }));

function serializeValue(key: string, filters: FiltersState) {
  const { category, shipsTo } = filters;
  if (key === "shipsTo") return serializeShipsToValue(shipsTo ?? null);
  if (key === "category" && typeof category === "object" && category?.categoryGid) {
    return serializeGlobalCategoryValue(category.categoryGid);
  }
  return filters[key];
}

export const serializeShipsToValue = (country: Country | null) => ({
  useDefault: country === null,
  ...(country && { address: { country: country.code } }),
});

export const serializeGlobalCategoryValue = (categoryGid: string) => ({ categoryGid });

/** The serialised filters as reports carry them. */
export const serializeFiltersV2ForLogger = (
  filters: readonly ProductFilterInput[],
  sortBy: FiltersState["sortBy"],
) => JSON.stringify({ sortBy, ...Object.fromEntries(filters.map(({ key, value }) => [key, value])) });
