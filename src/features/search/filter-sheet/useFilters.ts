import type { SearchKind } from "@app/schema";
import { createContext, useContext } from "react";
import type { FiltersState } from "../filters/filtersState";
import type { ProductFilter } from "../filters/productFilters";

/** What a sheet of filters knows of the search that it lies over. */
export interface FilterSheetConfig {
  productFiltersVariables: { searchKind: SearchKind };
  /** The filters that the search has at the moment. */
  productFiltersData?: readonly ProductFilter[];
  /** What the search began with: the sheet leaves it alone, also where it has no row for it. */
  searchDefaults?: FiltersState;
  /** Leaves the sheet for the form of a new address. */
  addAddress?: () => void;
}

interface Filters {
  filters: FiltersState;
  getValue: <Value>(keyPath: string, fallback?: Value) => Value | undefined;
  /** Without a value the filter is unset. */
  setValue: (keyPath: string, value?: unknown) => void;
  reset: (filters: FiltersState) => void;
  /** Only valid filters can be taken over. */
  isValid: boolean;
  setIsValid: (isValid: boolean) => void;
  sharedConfig: FilterSheetConfig;
}

export const FiltersContext = createContext<Filters | null>(null);

/** The filters that the user changes in the sheet around the caller. The search hears of them at the end. */
export function useFilters(): Filters {
  const filters = useContext(FiltersContext);
  if (!filters) throw new Error("There is no sheet of filters around this view");
  return filters;
}
