import { NetworkStatus } from "@apollo/client";
import { useComputed } from "@preact/signals-react";
import { type ReactNode, useContext, useMemo } from "react";
import { useActions } from "@/core/state/hooks";
import { updatePaginatedQuery } from "@/network/hooks/updatePaginatedQuery";
import { useQuerySignal } from "@/network/hooks/useQuerySignal";
import { PRODUCT_LISTS_DEFAULT_QUERY_VARIABLES } from "./listQueries";
import { ProductListsContext } from "./productLists";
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
  const { loading, networkStatus, interactive, error } = query;
  const productLists = useComputed(() => query.data.value?.productLists?.nodes ?? []);
  const pageInfo = useComputed(() => query.data.value?.productLists?.pageInfo);
  const hasNextPage = useComputed(() => pageInfo.value?.hasNextPage ?? false);

  // TODO(product lists): the sheet that puts a product into a list. Until then asking for it does nothing.
  const { sheetShowing, actions: sheet } = useContext(ProductListsContext);
  const { send } = useActions(() => ({
    async fetchMoreProductLists() {
      if (!hasNextPage.peek() || networkStatus.peek() === NetworkStatus.fetchMore) return;
      await query.fetchMore({
        variables: { after: pageInfo.peek()?.endCursor },
        updateQuery: updatePaginatedQuery("productLists"),
      });
    },
    async refetchProductLists() {
      if (isEnabled) await query.refetch();
    },
  }));

  const value = useMemo(
    () => ({
      ...{ productLists, pageInfo, hasNextPage, loading, networkStatus, interactive, error, sheetShowing },
      actions: { ...sheet, ...send },
    }),
    [
      productLists,
      pageInfo,
      hasNextPage,
      loading,
      networkStatus,
      interactive,
      error,
      sheetShowing,
      sheet,
      send,
    ],
  );
  return <ProductListsContext value={value}>{children}</ProductListsContext>;
}
