import type { WatchQueryFetchPolicy } from "@apollo/client";
import type { ProductFilterInput, StoreSearchKind } from "@app/schema";
import { useMemo } from "react";
import type { FiltersState } from "@/features/search/filters/filtersState";
import type { ProductFilter } from "@/features/search/filters/productFilters";
import { useDataOnError } from "@/network/hooks/useDataOnError";
import type { SearchProxy } from "./productSearch";
import { useRezeProductSearch } from "./useRezeProductSearch";

interface StoreSearchConfig {
  /** Without one nothing is searched. */
  rezeId?: string;
  /** Default "network-only". */
  fetchPolicy?: WatchQueryFetchPolicy;
  searchKind?: StoreSearchKind;
  /** How many products the first page has. */
  first?: number;
  skip?: boolean;
  /** This product comes first. */
  promotedProductId?: string;
}

const PAGE = 12;
const noFilters: readonly ProductFilter[] = [];

/** Lets a `ProductSearchProvider` search among the products of one store. */
export const useRezeProductSearchProxy: SearchProxy<StoreSearchConfig> = ({ filters, config }) => {
  const { rezeId = "", fetchPolicy = "network-only", first = PAGE, skip, promotedProductId } = config;
  const filter = useMemo(() => toFilterInput(filters), [filters]);
  const search = useRezeProductSearch({
    variables: {
      brokerId: rezeId,
      first,
      includeProductFilters: true,
      query: filters.query,
      sortBy: filters.sortBy ?? null,
      filter,
      promotedProductId,
      searchKind: config.searchKind ?? "PRODUCT_LIST_PAGE_SEARCH",
    },
    fetchPolicy,
    subsequentFetchLimit: PAGE,
    skip,
  });
  // The bar with the filters stays while other products are on their way.
  const productFilters = useDataOnError(search.results?.productFilters ?? undefined, undefined) ?? noFilters;
  return { ...search, productFilters };
};

const toFilterInput = (filters: FiltersState): ProductFilterInput[] =>
  Object.keys(filters)
    .filter((key) => key !== "query" && key !== "sortBy")
    .map((key) => ({ key, value: filters[key] }));
