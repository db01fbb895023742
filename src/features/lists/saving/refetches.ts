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
import { refetchShown } from "@/network/hooks/refetchShown";
import { StorefrontProductVariantQueryDocument } from "./favorites.generated";

// Nobody waits for these and they never reject: whoever shows the data draws again when it comes.

export const refetchUserLists = (client: ApolloClient) =>
  refetchPages(client, ProductListsQueryDocument, PRODUCT_LISTS_DEFAULT_QUERY_VARIABLES, "productLists");

const refetchList = (client: ApolloClient, variables: ProductListQueryQueryVariables) =>
  refetchPages(client, ProductListQueryDocument, variables, "productList.listItems");

/** The user's lists, and the open ones that may have changed, whether by their own id or the public one. */
export function refetchLists(
  client: ApolloClient,
  { listId, publicListId }: ListIds,
  isDefaultListWanted = true,
) {
  void refetchUserLists(client);
  const isNamed = !!(listId || publicListId);
  if (isNamed) refetchShown(client, "ProductListShops");
  let isOpen = false;
  for (const { queryName, variables } of client.getObservableQueries("active")) {
    if (queryName !== "ProductListQuery") continue;
    const open = variables as ProductListQueryQueryVariables;
    if (!isNamed ? !isDefaultListWanted : !open.listId && !open.publicId) continue;
    isOpen = true;
    // The ideas stay: what was just added would vanish from under the finger.
    void refetchList(client, { ...open, recommendationsFirst: 0 });
  }
  if (isNamed && !isOpen) void refetchList(client, productListVariables({ listId, publicListId }));
}

/** What tells whether a product is saved. */
export const savedStateOf = ({ brokerId, variantId }: { brokerId: string; variantId: string }) => ({
  query: StorefrontProductVariantQueryDocument,
  variables: { brokerId, variantId },
});

/** Whether the product is saved, as the server has it. */
export const refetchSavedState = (client: ApolloClient, product: { brokerId: string; variantId: string }) =>
  askUntilAnswered(() => client.query({ ...savedStateOf(product), fetchPolicy: "network-only" }));
