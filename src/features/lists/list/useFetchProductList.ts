import { NetworkStatus } from "@apollo/client";
import { useMemo } from "react";
import { useActions } from "@/core/state/hooks";
import { toProduct } from "@/features/feed/products/toProduct";
import { useCardWidth } from "@/features/feed/sizes/cardWidth";
import type { ProductModel } from "@/features/feed/types";
import { type ListIds, ONE_LIST, productListVariables } from "@/features/lists/listQueries";
import {
  ProductListQueryDocument,
  type ProductListQueryQuery,
} from "@/features/lists/productLists.generated";
import { showQueryError } from "@/network/hooks/showQueryError";
import { updatePaginatedQuery } from "@/network/hooks/updatePaginatedQuery";
import { useQuery } from "@/network/hooks/useQuery";
import { useAuthentication } from "@/network/session/authentication";

export type ProductList = NonNullable<ProductListQueryQuery["productList"]>;
export type ListItem = NonNullable<ProductList["listItems"]>["nodes"][number];

/** One list with its products; without an id the favourites. */
export function useFetchProductList(ids: ListIds = {}) {
  const { isLoggedIn } = useAuthentication();
  const query = useQuery(ProductListQueryDocument, {
    variables: productListVariables(ids),
    skip: !isLoggedIn.value,
    fetchPolicy: "cache-and-network",
    notifyOnNetworkStatusChange: true,
  });
  const list = query.data?.productList;
  const { pageInfo } = list?.listItems ?? {};

  const { send } = useActions(() => ({
    fetchMore() {
      if (!pageInfo?.hasNextPage) return;
      query
        .fetchMore({
          variables: { first: ONE_LIST.PAGE_SIZE, after: pageInfo.endCursor },
          updateQuery: updatePaginatedQuery("productList.listItems"),
        })
        .catch(showQueryError);
    },
    refetch: () => query.refetch().catch(showQueryError),
  }));
  return {
    list,
    items: list?.listItems?.nodes ?? none,
    hasNextPage: pageInfo?.hasNextPage ?? false,
    isLoading: !query.data && !query.error,
    isRefetching: query.networkStatus === NetworkStatus.refetch,
    error: query.error,
    ...send,
  };
}

const none: readonly never[] = [];

interface Listed {
  variant: ListItem["variant"];
  addedByUser?: ListItem["addedByUser"];
}

/** The list's products as cards draw them. What is no longer sold drops out. */
export function useListProducts(
  items: readonly Listed[],
  { list, showsWhoAdded = false }: { list?: ProductList | null; showsWhoAdded?: boolean } = {},
): ProductModel[] {
  const { cardWidth } = useCardWidth("GRID");
  const id = list?.id;
  const publicId = list?.publicId ?? undefined;
  return useMemo(
    () =>
      items.flatMap(({ variant, addedByUser }) =>
        variant?.product
          ? toProduct({
              product: variant.product,
              variant,
              imageWidth: cardWidth,
              addedByUser: showsWhoAdded ? (addedByUser ?? undefined) : undefined,
              productListSubject: id ? { id, publicId } : undefined,
            })
          : [],
      ),
    [items, cardWidth, showsWhoAdded, id, publicId],
  );
}
