import { t } from "@/core/i18n/translator";
import { type FiltersState, isEqualFilter } from "../filters/filtersState";
import type { FilterRoute } from "./routes";
import { useFilters } from "./useFilters";
import { useShipsToListVariant } from "./useShipsToListVariant";

/** Where one thing is chosen. Elsewhere there may be several to clear. */
const SINGLE_CHOICE: readonly FilterRoute[] = [
  "CategoryScreen",
  "PriceScreen",
  "RadioScreen",
  "RatingsScreen",
];

interface Place {
  defaultFilters?: FiltersState;
  /** Of the only filter to reset. */
  keyPath?: string;
  routeName: FilterRoute;
}

/** The button that takes one filter, or all of them, back to where the search began. What is searched for stays. */
export function useFilterResetButton({ defaultFilters = {}, keyPath, routeName }: Place) {
  const { filters, getValue, setValue, reset } = useFilters();
  const hasAddresses = useShipsToListVariant() === "address";
  if (hasAddresses && routeName === "ShipsToScreen") return undefined;

  const all = { ...defaultFilters, query: filters.query };
  return {
    testID: "RESET_BUTTON",
    text: t(SINGLE_CHOICE.includes(routeName) ? "Filters.Footer.ResetCTA" : "Filters.Footer.ClearAllCTA"),
    inactive: keyPath ? getValue(keyPath) === defaultFilters[keyPath] : isEqualFilter(all, filters),
    onPress: () => (keyPath ? setValue(keyPath, defaultFilters[keyPath]) : reset(all)),
  };
}
