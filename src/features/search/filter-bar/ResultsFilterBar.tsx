import { useModularSearchFilterSheet } from "../filter-sheet/useModularSearchFilterSheet";
import { useModularSearch } from "../modular/modularSearch";
import { SearchFilterBar } from "./SearchFilterBar";
import { useReportOnFilterPillPressed } from "./useReportOnFilterPillPressed";

/** The filters of the search around it. */
export function ResultsFilterBar() {
  const { isLoading, productFilters, selectedFilters, setSelectedFilters } = useModularSearch();
  const { showFilters } = useModularSearchFilterSheet();
  return (
    <SearchFilterBar
      loading={isLoading}
      filters={productFilters}
      showFilters={showFilters}
      filtersState={selectedFilters}
      setFilter={setSelectedFilters}
      reportOnFilterPress={useReportOnFilterPillPressed()}
    />
  );
}
