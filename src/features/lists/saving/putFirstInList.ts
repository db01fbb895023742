import type { ApolloCache } from "@apollo/client";
import { type ListIds, productListVariables } from "@/features/lists/listQueries";
import { ProductListQueryDocument, type SavedProductFragment } from "@/features/lists/productLists.generated";

/** Shows a saved product in its list at once. A list that nobody has loaded yet stays so. */
export function putFirstInList(cache: ApolloCache, list: ListIds, item: SavedProductFragment) {
  const query = { query: ProductListQueryDocument, variables: productListVariables(list) };
  cache.updateQuery(query, (loaded) => {
    const productList = loaded?.productList;
    const listItems = productList?.listItems;
    if (!listItems || listItems.nodes.some(({ id }) => id === item.id)) return undefined;
    return {
      productList: { ...productList, listItems: { ...listItems, nodes: [item, ...listItems.nodes] } },
    };
  });
}
