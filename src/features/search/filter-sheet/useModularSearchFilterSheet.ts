import { SearchKind } from "@app/schema";
import { InteractionType } from "@/analytics/vocabulary";
import { useActions } from "@/core/state/hooks";
import { useCountryInfo } from "../filters/countryInfo";
import { serializeFiltersV2, serializeFiltersV2ForLogger } from "../filters/serializeFilters";
import { useModularSearch } from "../modular/modularSearch";
import { getMergedFiltersState } from "./getMergedFiltersState";
import type { DirectRouteParams } from "./routes";
import { useReportInteraction } from "./useReportInteraction";
import { useSearchFiltersSheet } from "./useSearchFiltersSheet";

/** The filters' sheet of the search around the caller. */
export function useModularSearchFilterSheet() {
  const { results, productFilters, selectedFilters, defaultFilters, setSelectedFilters } = useModularSearch();
  const { report } = useReportInteraction();
  const { setValue: setCountry } = useCountryInfo();
  const { mergedFiltersState, mergedDefaultFiltersState } = getMergedFiltersState({
    currentFiltersState: selectedFilters,
    currentDefaultFiltersState: defaultFilters,
    // While new results are on their way, the filters still tell what was applied before.
    productFiltersData: results ? productFilters : productFilters.map((each) => ({ ...each, value: null })),
  });

  const { showSheet } = useSearchFiltersSheet({
    initialRouteName: "DynamicFilterScreen",
    filters: selectedFilters,
    defaultFilters: mergedDefaultFiltersState,
    sharedConfig: {
      productFiltersVariables: { searchKind: SearchKind.PRODUCT_SEARCH },
      searchDefaults: defaultFilters,
    },
    onReset: () => report(InteractionType.SearchFilterClear, "clear_all"),
    onDone(filters) {
      const value = serializeFiltersV2ForLogger(serializeFiltersV2(filters), filters.sortBy);
      report(InteractionType.SearchFilterSubmit, value);
      if (filters.shipsTo !== undefined) setCountry(filters.shipsTo);
      setSelectedFilters(filters);
    },
  });

  const { send } = useActions(() => ({
    /** At the list of all filters, unless a screen is named. */
    showFilters(params?: DirectRouteParams) {
      report(InteractionType.OpenFilterModule, params?.route);
      showSheet(
        mergedFiltersState,
        params,
        { productFiltersData: productFilters },
        mergedDefaultFiltersState,
      );
    },
  }));
  return send;
}
