import type { SearchKind } from "@app/schema";
import { difference } from "es-toolkit/array/difference";
import { omit } from "es-toolkit/object/omit";
import { pick } from "es-toolkit/object/pick";
import { useSearchFiltersSheet } from "@/features/search/filter-sheet/useSearchFiltersSheet";
import type { FiltersState } from "@/features/search/filters/filtersState";
import { getSheetConfiguration } from "@/features/search/filters/productFilters";
import { useProductSearch } from "@/features/store/search/productSearch";
import { useProductSearchAnalytics } from "@/features/store/search/productSearchAnalytics";

interface Options {
  searchKind: SearchKind;
  /** What the user can't change here, such as the collection whose page this is. */
  defaultFiltersOverride?: FiltersState;
  /** Gets what was chosen; nothing after a reset. */
  onChange?: (filters?: FiltersState) => void;
}

/** Gives what opens the sheet with the filters of the store's search around the caller. */
export function useFilterSheet({ searchKind, defaultFiltersOverride, onChange }: Options) {
  const { defaultFilters, selectedFilters, setSelectedFilters, productFilters } = useProductSearch();
  const { onSearchFilterSubmit } = useProductSearchAnalytics();
  const keys = productFilters.filter(getSheetConfiguration).map(({ key }) => key);
  const { showSheet } = useSearchFiltersSheet({
    initialRouteName: "DynamicFilterScreen",
    filters: pick(selectedFilters, keys),
    defaultFilters,
    sharedConfig: { productFiltersVariables: { searchKind }, searchDefaults: defaultFilters },
    onDone(sheet) {
      // The sheet doesn't know what is searched for.
      const chosen = omit(sheet, ["query"]);
      onSearchFilterSubmit(chosen);
      // A filter that the user has cleared may be absent among the chosen ones.
      setSelectedFilters((former) => ({ ...omit(former, keys), ...chosen, ...defaultFiltersOverride }));
      onChange?.(chosen);
    },
    onReset() {
      // Neither is chosen in the sheet, unless it offers the category.
      const others = difference(["query", "category"], keys);
      setSelectedFilters((former) => ({
        ...omit(defaultFilters, others),
        ...pick(former, others),
        ...defaultFiltersOverride,
      }));
      onChange?.();
    },
  });
  return showSheet;
}
