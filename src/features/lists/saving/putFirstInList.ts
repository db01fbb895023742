import type { ApolloCache } from "@apollo/client";
import { type ListIds, ONE_LIST, productListVariables } from "@/features/lists/listQueries";
import {
  type ProductListItemsFragment,
  ProductListItemsFragmentDoc,
  ProductListQueryDocument,
  type SavedProductFragment,
} from "@/features/lists/productLists.generated";

/** Shows a saved product in its list at once. A list that nobody has loaded yet stays so. */
export function putFirstInList(cache: ApolloCache, { listId }: ListIds, item: SavedProductFragment) {
  const withItem = <List extends Pick<ProductListItemsFragment, "listItems">>(
    list: List | null | undefined,
  ) => {
    const listItems = list?.listItems;
    if (!list || !listItems || listItems.nodes.some(({ id }) => id === item.id)) return undefined;
    return { ...list, listItems: { ...listItems, nodes: [item, ...listItems.nodes] } };
  };
  if (listId) {
    // However the list was opened: by this id, by its public one, with more ideas or without.
    cache.updateFragment(
      {
        id: cache.identify({ __typename: "ProductList", id: listId }),
        fragment: ProductListItemsFragmentDoc,
        fragmentName: "ProductListItems",
        variables: { first: ONE_LIST.PAGE_SIZE },
      },
      (list) => withItem(list),
    );
    return;
  }
  // The favourites, whose id nobody may know yet.
  cache.updateQuery({ query: ProductListQueryDocument, variables: productListVariables({}) }, (loaded) => {
    const productList = withItem(loaded?.productList);
    return productList && { productList };
  });
}
