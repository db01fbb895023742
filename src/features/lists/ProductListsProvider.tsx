import { NetworkStatus } from "@apollo/client";
import { computed } from "@preact/signals-react";
import { type ReactNode, useMemo } from "react";
import { useActions } from "@/core/state/hooks";
import { updatePaginatedQuery } from "@/network/hooks/updatePaginatedQuery";
import { useQuerySignal } from "@/network/hooks/useQuerySignal";
import { PRODUCT_LISTS_DEFAULT_QUERY_VARIABLES } from "./listQueries";
import { noProductLists, type ProductLists, ProductListsContext } from "./productLists";
import { ProductListsQueryDocument } from "./productLists.generated";
import { useMultipleProductListsEnabled } from "./useMultipleProductListsEnabled";

/** Keeps the user's lists at hand for the whole app. */
export function ProductListsProvider({ children }: { children: ReactNode }) {
  const isEnabled = useMultipleProductListsEnabled();
  const query = useQuerySignal(ProductListsQueryDocument, {
    variables: PRODUCT_LISTS_DEFAULT_QUERY_VARIABLES,
    skip: !isEnabled,
    fetchPolicy: "cache-and-network",
    // Whoever shows the lists shows the failure.
    useDefaultErrorHandling: false,
  });
  const { send } = useActions(() => ({
    async fetchMoreProductLists() {
      const pageInfo = query.data.peek()?.productLists?.pageInfo;
      if (!pageInfo?.hasNextPage || query.networkStatus.peek() === NetworkStatus.fetchMore) return;
      await query.fetchMore({
        variables: { after: pageInfo.endCursor },
        updateQuery: updatePaginatedQuery("productLists"),
      });
    },
    async refetchProductLists() {
      if (isEnabled) await query.refetch();
    },
  }));

  const value = useMemo((): ProductLists => {
    const { data, loading, networkStatus, interactive, error } = query;
    const pageInfo = computed(() => data.value?.productLists?.pageInfo);
    return {
      productLists: computed(() => data.value?.productLists?.nodes ?? []),
      pageInfo,
      hasNextPage: computed(() => pageInfo.value?.hasNextPage ?? false),
      loading,
      networkStatus,
      interactive,
      error,
      // TODO(lists): the sheet that puts a product into a list. Until then asking for it does nothing.
      sheetShowing: noProductLists.sheetShowing,
      actions: { ...noProductLists.actions, ...send },
    };
  }, [query, send]);
  return <ProductListsContext value={value}>{children}</ProductListsContext>;
}
