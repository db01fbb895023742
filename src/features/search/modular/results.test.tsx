import { act, fireEvent, screen } from "@testing-library/react-native";
import { renderNavigation } from "@/testing/renderNavigation";

const product = (id: string) => ({
  __typename: "ShoppingFeedProductCard",
  product: { __typename: "DiscoveryProduct", id, title: `Boot ${id}` },
});
const answer = (nodes: object[], endCursor: string | null = null) => ({
  productSearchModular: {
    __typename: "ProductSearchModularConnection",
    nodes,
    pageInfo: { __typename: "PageInfo", hasNextPage: endCursor !== null, endCursor },
    productFilters: [],
  },
});
const list = (id: string, ...products: string[]) => ({
  __typename: "ProductSearchModuleProductList",
  id,
  products: products.map(product),
});

async function search(network: (variables: Record<string, unknown>) => unknown) {
  const { navigation } = await renderNavigation(undefined, { network: { productSearchModular: network } });
  await act(async () => navigation.push("DiscoverySearch", { filtersState: { query: "boots" } }));
}

test("a search that fails says so, and can be tried again", async () => {
  let isDown = true;
  await search(() => {
    if (isDown) throw new TypeError("Offline");
    return answer([list("a", "1")]);
  });
  const retry = await screen.findByText("Try again");
  isDown = false;
  await act(async () => fireEvent.press(retry));
  await screen.findByText("Boot 1");
});
