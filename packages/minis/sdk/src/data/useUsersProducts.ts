// What the user has saved, and what they have looked at.
import type { WatchQueryFetchPolicy } from "@apollo/client";
import { useMemo } from "react";
import { useApolloPaginatedDataFetching } from "../api/useApolloPaginatedDataFetching";
import { DATA_FETCHING_DEFAULT_FETCH_POLICY, DATA_FETCHING_DEFAULT_PAGE_SIZE } from "../theme/constants";
import { MinisRecentProductsDocument, MinisSavedProductsDocument } from "./productLists.generated";
import { productsOf } from "./products";

interface Options {
  skip?: boolean;
  includeSensitive?: boolean;
  first?: number;
  fetchPolicy?: WatchQueryFetchPolicy;
}

/**
 * Can be called with nothing at all. The defaults replace `undefined` but not `null`.
 */
export function useSavedProducts({
  skip,
  includeSensitive = false,
  first = DATA_FETCHING_DEFAULT_PAGE_SIZE,
  fetchPolicy = DATA_FETCHING_DEFAULT_FETCH_POLICY,
}: Options = {}) {
  // `data` is split off, so callers get `products` and the remaining fields, but not the raw
  // answer. The pagination path names the same connection that `nodes` is read from below: change
  // them together.
  const { data, ...rest } = useApolloPaginatedDataFetching(
    MinisSavedProductsDocument,
    { variables: { first }, fetchPolicy, skip },
    { hook: "useSavedProducts", paginationPath: "currentUser.favoritedProducts" },
  );
  const nodes = data?.currentUser?.favoritedProducts.nodes;
  // `nodes` is undefined until there is an answer with a user. `includeSensitive` isn't a query
  // variable, so a change of it works on the nodes that are already here.
  const products = useMemo(() => productsOf(nodes, includeSensitive), [nodes, includeSensitive]);
  return { products, ...rest };
}

export function useRecentProducts({
  skip,
  includeSensitive = false,
  first = DATA_FETCHING_DEFAULT_PAGE_SIZE,
  fetchPolicy = DATA_FETCHING_DEFAULT_FETCH_POLICY,
}: Options = {}) {
  const { data, ...rest } = useApolloPaginatedDataFetching(
    MinisRecentProductsDocument,
    { variables: { first }, fetchPolicy, skip },
    { hook: "useRecentProducts", paginationPath: "currentUser.recentlyViewedProducts" },
  );
  // Has to match the pagination path above, as with the saved products.
  const nodes = data?.currentUser?.recentlyViewedProducts.nodes;
  const products = useMemo(() => productsOf(nodes, includeSensitive), [nodes, includeSensitive]);
  return { products, ...rest };
}
