import { SearchKind } from "@app/schema";
import { omit } from "es-toolkit/object/omit";
import { type ComponentProps, memo } from "react";
import { SearchFilterBar } from "@/features/search/filter-bar/SearchFilterBar";
import type { FiltersState } from "@/features/search/filters/filtersState";
import { useProductSearch } from "@/features/store/search/productSearch";
import { useProductSearchAnalytics } from "@/features/store/search/productSearchAnalytics";
import { FiltersBarButtonPropsFactory } from "./filterButtonProps";
import { useFilterSheet } from "./useFilterSheet";

interface Props
  extends Pick<ComponentProps<typeof SearchFilterBar>, "containerStyle" | "removePaddingBottom" | "variant"> {
  /** Default: all of a store's products. */
  searchKind?: SearchKind;
  /** What the user can't change here, such as the collection whose page this is. */
  defaultFiltersOverride?: FiltersState;
  /** Gets what was chosen in the sheet; nothing after a reset. */
  onFilterChange?: (filters?: FiltersState) => void;
}

/** The filters of the store's search around it. */
export const FiltersBar = memo(function FiltersBar({
  searchKind = SearchKind.REZE_PRODUCT_SEARCH,
  defaultFiltersOverride,
  onFilterChange,
  ...look
}: Props) {
  const { productFilters, selectedFilters, setSelectedFilters } = useProductSearch();
  const { onSearchFilterTapped } = useProductSearchAnalytics();
  const pageFilters = Object.keys(defaultFiltersOverride ?? {});
  const showSheet = useFilterSheet({ searchKind, defaultFiltersOverride, onChange: onFilterChange });
  return (
    <SearchFilterBar
      {...look}
      filters={productFilters}
      filtersState={selectedFilters}
      setFilter={setSelectedFilters}
      showFilters={(params) => showSheet(undefined, params, { productFiltersData: productFilters })}
      filterButtonPropsFactory={(entry, configuration, filters) =>
        FiltersBarButtonPropsFactory(entry, configuration, omit(filters, pageFilters))
      }
      reportOnFilterPress={({ key }) => onSearchFilterTapped(key)}
    />
  );
});
