import { NetworkStatus } from "@apollo/client";
import { useMemo } from "react";
import { calculateGridItemPosition } from "@/core/lib/gridPosition";
import { useActions } from "@/core/state/hooks";
import { ADD_TO_PRODUCT_LIST_OVERLAY_ITEM } from "@/features/feed/products/overlayItems";
import { toProduct } from "@/features/feed/products/toProduct";
import { useCardWidth } from "@/features/feed/sizes/cardWidth";
import type { ProductModel } from "@/features/feed/types";
import {
  type ListIds,
  ONE_LIST,
  productListVariables,
  RECOMMENDATIONS_FETCH_SIZE,
} from "@/features/lists/listQueries";
import { useAvatarName } from "@/features/lists/people/useAvatarName";
import {
  ProductListQueryDocument,
  type ProductListQueryQuery,
} from "@/features/lists/productLists.generated";
import { fetchNextPage } from "@/network/hooks/fetchNextPage";
import { showQueryError } from "@/network/hooks/showQueryError";
import { useQuery } from "@/network/hooks/useQuery";
import { useAuthentication } from "@/network/session/authentication";
import { useItemsPerRow } from "@/shared/components/grid/useItemsPerRow";

export type ProductList = NonNullable<ProductListQueryQuery["productList"]>;
export type ListItem = NonNullable<ProductList["listItems"]>["nodes"][number];

interface Options {
  /** Products that would go with it. The favourites have none. */
  numRecommendations?: number;
  skip?: boolean;
}

/** One list with its products; without an id the favourites. */
export function useFetchProductList(
  ids: ListIds = {},
  { numRecommendations = 0, skip = false }: Options = {},
) {
  const { isLoggedIn } = useAuthentication();
  const isNamed = !!(ids.listId || ids.publicListId);
  const query = useQuery(ProductListQueryDocument, {
    variables: {
      ...productListVariables(ids),
      recommendationsFirst: isNamed ? numRecommendations : 0,
    },
    skip: skip || !isLoggedIn.value,
    fetchPolicy: "cache-and-network",
    notifyOnNetworkStatusChange: true,
    // Whoever shows the list says so in its place.
    useDefaultErrorHandling: false,
  });
  const list = query.data?.productList;
  const { pageInfo } = list?.listItems ?? {};
  const ideas = list?.recommendedItems;

  const { send } = useActions(() => ({
    fetchMore: () =>
      fetchNextPage(query.observable, "productList.listItems", (after) => ({
        first: ONE_LIST.PAGE_SIZE,
        after,
      })),
    fetchMoreRecommendations: () =>
      fetchNextPage(query.observable, "productList.recommendedItems", (recommendationsAfter) => ({
        recommendationsFirst: RECOMMENDATIONS_FETCH_SIZE,
        recommendationsAfter,
      })),
    refetch: () => query.refetch().catch(showQueryError),
  }));
  return {
    list,
    items: list?.listItems?.nodes ?? none,
    hasNextPage: pageInfo?.hasNextPage ?? false,
    recommendedItems: ideas?.nodes ?? none,
    hasMoreRecommendations: ideas?.pageInfo.hasNextPage ?? false,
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
  family?: string | null;
  sourceCorvaneProductId?: string | null;
}

interface CardOptions {
  list?: ProductList | null;
  showsWhoAdded?: boolean;
  /** Each card has a button that puts its product into the list. */
  isForAdding?: boolean;
}

/** The list's products as cards draw them. What is no longer sold drops out. */
export function useListProducts(
  items: readonly Listed[],
  { list, showsWhoAdded = false, isForAdding = false }: CardOptions = {},
): ProductModel[] {
  const { cardWidth } = useCardWidth("GRID");
  const itemsPerRow = useItemsPerRow({});
  const nameOf = useAvatarName();
  const id = list?.id;
  const publicId = list?.publicId ?? undefined;
  return useMemo(
    () =>
      items
        .flatMap(({ variant, ...item }) =>
          variant?.product ? { ...item, variant, product: variant.product } : [],
        )
        .map(({ variant, product, addedByUser, family, sourceCorvaneProductId }, index) =>
          toProduct({
            product,
            variant,
            imageWidth: cardWidth,
            ...calculateGridItemPosition({ index, itemsPerRow }),
            addedByUser:
              showsWhoAdded && addedByUser ? { ...addedByUser, displayName: nameOf(addedByUser) } : undefined,
            productListSubject: id ? { id, publicId } : undefined,
            recommendationEventData: {
              recommendationFamily: family ?? undefined,
              recommendedSourceProductId: sourceCorvaneProductId ?? undefined,
            },
            overlayItems: isForAdding
              ? {
                  bottomRight: {
                    ...ADD_TO_PRODUCT_LIST_OVERLAY_ITEM,
                    isAdded: variant.productLists?.some((holder) => holder.id === id),
                  },
                }
              : undefined,
          }),
        ),
    [items, cardWidth, itemsPerRow, showsWhoAdded, nameOf, isForAdding, id, publicId],
  );
}
