/*
 * Reads a curation by its handle, page by page, and gives its products. Each item wraps a product,
 * so they are unwrapped before productsOf drops other kinds. Sensitive products stay in.
 */
import type { WatchQueryFetchPolicy } from "@apollo/client";
import { useMemo } from "react";
import { useApolloPaginatedDataFetching } from "../api/useApolloPaginatedDataFetching";
import { DATA_FETCHING_DEFAULT_FETCH_POLICY, DATA_FETCHING_DEFAULT_PAGE_SIZE } from "../theme/constants";
import { MinisCuratedProductsDocument } from "./productLists.generated";
import { productsOf } from "./products";

interface Options {
  /** The curation's. */
  handle: string;
  /** Products have them all. */
  requiredTags?: string[];
  /** Products have at least one of them. */
  anyOfTags?: string[];
  skip?: boolean;
  first?: number;
  fetchPolicy?: WatchQueryFetchPolicy;
}

/** What somebody has picked by hand. */
export function useCuratedProducts({
  handle,
  requiredTags,
  anyOfTags,
  skip,
  first = DATA_FETCHING_DEFAULT_PAGE_SIZE,
  fetchPolicy = DATA_FETCHING_DEFAULT_FETCH_POLICY,
}: Options) {
  // paginationPath names the same list that is read from the data below, so the two have to change
  // together.
  const { data, ...rest } = useApolloPaginatedDataFetching(
    MinisCuratedProductsDocument,
    { variables: { first, handle, requiredTags, anyOfTags }, fetchPolicy, skip },
    { hook: "useCuratedProducts", paginationPath: "productCuration.items" },
  );
  const nodes = data?.productCuration?.items.nodes;
  // Without a curation in the answer `nodes` is undefined and products is null; a curation with no
  // items gives an empty list.
  const products = useMemo(
    () =>
      productsOf(
        nodes?.map(({ product }) => product),
        true,
      ),
    [nodes],
  );
  return { products, ...rest };
}
