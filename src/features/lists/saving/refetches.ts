import type { ApolloClient } from "@apollo/client";
import {
  type ListIds,
  PRODUCT_LISTS_DEFAULT_QUERY_VARIABLES,
  productListVariables,
} from "@/features/lists/listQueries";
import { ProductListQueryDocument, ProductListsQueryDocument } from "@/features/lists/productLists.generated";
import { prefetch } from "@/network/hooks/prefetch";
import { StorefrontProductVariantQueryDocument } from "./favorites.generated";

// Nobody waits for these and they never reject: whoever shows the data draws again when it comes.

export const refetchUserLists = (client: ApolloClient) =>
  prefetch(client, ProductListsQueryDocument, PRODUCT_LISTS_DEFAULT_QUERY_VARIABLES, {
    label: "ProductListsQuery",
    force: true,
  });

/** The user's lists, and the one that has changed. */
export function refetchLists(client: ApolloClient, list: ListIds, isDefaultListWanted = true) {
  void refetchUserLists(client);
  if (list.listId || list.publicListId) {
    void prefetch(client, ProductListQueryDocument, productListVariables(list), {
      label: "ProductListQuery",
      force: true,
    });
  } else if (isDefaultListWanted) {
    refetchShown(client, "ProductListQuery");
  }
}

export const refetchSavedState = (client: ApolloClient, variant: { brokerId: string; variantId: string }) =>
  prefetch(client, StorefrontProductVariantQueryDocument, variant, {
    label: "StorefrontProductVariantQuery",
    force: true,
  });

/** What screens show at the moment, whatever its variables. */
export function refetchShown(client: ApolloClient, operation: "ProductListQuery" | "BuyerProfileQuery") {
  void client.refetchQueries({
    include: "active",
    onQueryUpdated: ({ queryName }) => queryName === operation,
  });
}
