/*
 * Fetches products by their ids, in one request without pages.
 */
import type { WatchQueryFetchPolicy } from "@apollo/client";
import { useMemo } from "react";
import { useApolloDataFetching } from "../api/useApolloDataFetching";
import { DATA_FETCHING_DEFAULT_FETCH_POLICY } from "../theme/constants";
import { MinisProductsDocument, type MinisProductsQuery } from "./productLists.generated";
import { productsOf } from "./products";

interface Options {
  productIds: string[];
  skip?: boolean;
  fetchPolicy?: WatchQueryFetchPolicy;
}

/** Without those that are gone. */
export const mapProducts = (data: MinisProductsQuery | null) => productsOf(data?.nodes, true);

export function useProducts({
  productIds,
  skip = false,
  fetchPolicy = DATA_FETCHING_DEFAULT_FETCH_POLICY,
}: Options) {
  const { data, ...rest } = useApolloDataFetching(
    MinisProductsDocument,
    { variables: { productIds }, fetchPolicy, skip },
    { hook: "useProducts" },
  );
  // mapProducts makes new objects each time, so the memo keeps them the same until the data
  // changes.
  return { products: useMemo(() => mapProducts(data), [data]), ...rest };
}
