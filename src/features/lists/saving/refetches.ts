import type { ApolloClient } from "@apollo/client";
import {
  type ListIds,
  PRODUCT_LISTS_DEFAULT_QUERY_VARIABLES,
  productListVariables,
} from "@/features/lists/listQueries";
import {
  ProductListQueryDocument,
  type ProductListQueryQueryVariables,
  ProductListsQueryDocument,
} from "@/features/lists/productLists.generated";
import { askUntilAnswered } from "@/network/hooks/askUntilAnswered";
import { refetchPages } from "@/network/hooks/refetchPages";
import { StorefrontProductVariantQueryDocument } from "./favorites.generated";

// Nobody waits for these and they never reject: whoever shows the data draws again when it comes.

export const refetchUserLists = (client: ApolloClient) =>
  refetchPages(client, ProductListsQueryDocument, PRODUCT_LISTS_DEFAULT_QUERY_VARIABLES, "productLists");

const refetchList = (client: ApolloClient, variables: ProductListQueryQueryVariables) =>
  refetchPages(client, ProductListQueryDocument, variables, "productList.listItems");

/** The user's lists, and the one that has changed. */
export function refetchLists(client: ApolloClient, list: ListIds, isDefaultListWanted = true) {
  void refetchUserLists(client);
  if (list.listId || list.publicListId) void refetchList(client, productListVariables(list));
  else if (isDefaultListWanted) refetchOpenLists(client);
}

/** The lists on screen, however they were opened. */
function refetchOpenLists(client: ApolloClient) {
  for (const { queryName, variables } of client.getObservableQueries("active")) {
    if (queryName === "ProductListQuery")
      void refetchList(client, variables as ProductListQueryQueryVariables);
  }
}

/** Whether the product is saved, as the server has it. */
export const refetchSavedState = (client: ApolloClient, variables: { brokerId: string; variantId: string }) =>
  askUntilAnswered(() =>
    client.query({ query: StorefrontProductVariantQueryDocument, variables, fetchPolicy: "network-only" }),
  );
