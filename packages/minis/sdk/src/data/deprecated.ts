// Lists as older minis read them: the client's own failures, and no error to show.
import type { WatchQueryFetchPolicy } from "@apollo/client";
import type { MiniPageInfo } from "@app/minis-platform";
import { useMemo } from "react";
import { updatePaginatedQuery } from "@/core/lib/updatePaginatedQuery";
import { useActions } from "@/core/state/hooks";
import { useMinisQuery } from "../api/useMinisQuery";
import { MinisProductSearchDocument, MinisSavedProductsDocument } from "./productLists.generated";
import { productsOf } from "./products";
import { useDelayedText } from "./useDelayedText";
import type { ProductSearch } from "./useProductSearch";

interface SavedProductsOptions {
  first?: number;
  includeSensitive?: boolean;
  options?: { fetchPolicy?: WatchQueryFetchPolicy; skip?: boolean };
}

/**
 * What is sensitive is left out here, after the answer has come, so a page of 10 can show fewer
 * than 10 products. Without a list `products` is undefined, not null as in productsOf.
 */
export function useSavedProductsDeprecated({
  first = 10,
  includeSensitive = false,
  options,
}: SavedProductsOptions = {}) {
  // `variables` stands after the spread: options can change the fetch policy and skip the query,
  // but not what it asks for.
  const query = useMinisQuery(MinisSavedProductsDocument, {
    fetchPolicy: "cache-and-network",
    ...options,
    variables: { first },
  });
  const list = query.data?.currentUser?.favoritedProducts;
  const nodes = list?.nodes;
  const products = useMemo(() => productsOf(nodes, includeSensitive) ?? undefined, [nodes, includeSensitive]);
  // Only the cursor is handed to fetchMore, as Apollo merges it into the variables of the first
  // request, so `first` stays the same for later pages. Without a next page loadMore ends quietly
  // and sends nothing.
  const { send } = useActions(() => ({
    async loadMore() {
      const after = nextOf(list?.pageInfo);
      const updateQuery = updatePaginatedQuery("currentUser.favoritedProducts");
      if (after) await query.fetchMore({ variables: { after }, updateQuery });
    },
  }));
  return {
    loading: query.loading,
    products,
    hasNextPage: !!list?.pageInfo.hasNextPage,
    refetch: query.refetch,
    loadMore: send.loadMore,
  };
}

export function useProductSearchDeprecated({
  query: typed,
  filters,
  sortBy,
  first = 20,
  after: start,
  skip = false,
  includeSensitive = false,
}: ProductSearch & { after?: string | null } = {}) {
  const text = useDelayedText(typed);
  // The delayed text goes into the variables, not the typed one, or each letter would be a new
  // search. `start` is where the first page begins; loadMore puts its own cursor in its place.
  const query = useMinisQuery(MinisProductSearchDocument, {
    variables: { query: text, filters, sortBy, first, after: start },
    fetchPolicy: "cache-and-network",
    skip,
  });
  const list = query.data?.productSearch;
  const nodes = list?.nodes;
  const products = useMemo(
    () =>
      productsOf(
        nodes?.map(({ product }) => product),
        includeSensitive,
      ) ?? undefined,
    [nodes, includeSensitive],
  );
  const { send } = useActions(() => ({
    async loadMore() {
      const after = nextOf(list?.pageInfo);
      // A function, so that the variables are read when it is called and not when the page is
      // asked for: the search can have changed in between.
      const shown = () => query.observable.variables;
      const updateQuery = updatePaginatedQuery("productSearch", { shown });
      if (after) await query.fetchMore({ variables: { after }, updateQuery });
    },
  }));
  return {
    loading: query.loading,
    products,
    hasNextPage: !!list?.pageInfo.hasNextPage,
    refetch: query.refetch,
    loadMore: send.loadMore,
  };
}

/**
 * The cursor of the next page, or something falsy when there is none. With hasNextPage true and
 * endCursor "c1" it gives "c1"; with hasNextPage false it gives false, even if a cursor is there;
 * with no pageInfo yet, undefined.
 */
const nextOf = (pageInfo: MiniPageInfo | undefined) => pageInfo?.hasNextPage && pageInfo.endCursor;
