/*
 * Searches for products while the user types, and gives the hits page by page. The typed text
 * passes through useDelayedText before it becomes a variable of the query. The answer's nodes are
 * then unwrapped and go through productsOf.
 */
import type { WatchQueryFetchPolicy } from "@apollo/client";
import type { ProductSearchFilters, ProductSearchSortBy } from "@app/minis-schema";
import { useMemo } from "react";
import { useApolloPaginatedDataFetching } from "../api/useApolloPaginatedDataFetching";
import { DATA_FETCHING_DEFAULT_FETCH_POLICY, DATA_FETCHING_DEFAULT_PAGE_SIZE } from "../theme/constants";
import { MinisProductSearchDocument } from "./productLists.generated";
import { productsOf } from "./products";
import { useDelayedText } from "./useDelayedText";

export interface ProductSearch {
  /** What the user is typing: it is searched for once they pause. */
  query?: string | null;
  filters?: ProductSearchFilters;
  sortBy?: ProductSearchSortBy;
  first?: number;
  skip?: boolean;
  /**
   * Left out by default. The filter runs on the answer, so a page can show fewer products than
   * `first`, and a change here needs no new variables.
   */
  includeSensitive?: boolean;
}

export function useProductSearch({
  query,
  filters,
  sortBy,
  first = DATA_FETCHING_DEFAULT_PAGE_SIZE,
  fetchPolicy = DATA_FETCHING_DEFAULT_FETCH_POLICY,
  skip = false,
  includeSensitive = false,
}: ProductSearch & { fetchPolicy?: WatchQueryFetchPolicy } = {}) {
  // The text of the first draw is used at once; later ones wait for 300 ms without a change. Empty
  // text becomes null.
  const text = useDelayedText(query);
  const { data, ...rest } = useApolloPaginatedDataFetching(
    MinisProductSearchDocument,
    { variables: { query: text, filters, sortBy, first }, fetchPolicy, skip },
    { hook: "useProductSearch", paginationPath: "productSearch" },
  );
  const nodes = data?.productSearch.nodes;
  const products = useMemo(
    () =>
      productsOf(
        nodes?.map(({ product }) => product),
        includeSensitive,
      ),
    [nodes, includeSensitive],
  );
  return { products, ...rest };
}
