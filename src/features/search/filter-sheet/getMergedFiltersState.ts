import type { FiltersState } from "../filters/filtersState";
import { getSheetConfiguration, type ProductFilter } from "../filters/productFilters";

interface Current {
  currentFiltersState: FiltersState;
  currentDefaultFiltersState?: FiltersState;
  productFiltersData?: readonly ProductFilter[] | null;
}

/** What a sheet starts with: the search's filters, and over them what the server has applied by itself. */
export function getMergedFiltersState({
  currentFiltersState,
  currentDefaultFiltersState = {},
  productFiltersData,
}: Current) {
  // Where products are sent to is the user's own.
  const merged = (productFiltersData ?? []).filter(
    (filter) => getSheetConfiguration(filter)?.filterKind !== "SHIPS_TO",
  );
  const applied = merged.filter(({ value }) => value);
  const defaults = merged.filter(({ defaultValue }) => defaultValue !== null);
  return {
    mergedFiltersState: {
      ...currentFiltersState,
      ...Object.fromEntries(applied.map(({ key, value }) => [key, value])),
    } as FiltersState,
    mergedDefaultFiltersState: {
      ...currentDefaultFiltersState,
      ...Object.fromEntries(defaults.map(({ key, defaultValue }) => [key, defaultValue])),
    } as FiltersState,
  };
}
