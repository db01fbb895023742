import { act, fireEvent, screen } from "@testing-library/react-native";
import { renderNavigation } from "@/testing/renderNavigation";
import { toSearchModules } from "./searchModules";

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

test("the next page joins the first one as the end comes near", async () => {
  await search(({ after }) => (after ? answer([list("b", "2")]) : answer([list("a", "1")], "next")));
  await screen.findByText("Boot 1");
  await fireEvent(screen.getByTestId("SEARCH_RESULTS"), "endReached");
  await screen.findByText("Boot 2");
  screen.getByText("Boot 1");
});

test("no two rows have the same key, even if the server gives an id again on the next page", () => {
  const page = { __typename: "ProductSearchModuleEmptyResult", id: "nothing" } as const;
  const layout = { cardWidth: 1, thumbnailCardWidth: 1, fullCardWidth: 1, showsStores: false };
  const [first, second] = toSearchModules([page, page], layout);
  expect(first?.key).not.toBe(second?.key);
});

test("an answer without any results says so", async () => {
  await search(() => ({ productSearchModular: null }));
  await screen.findByText("Nothing found");
});
