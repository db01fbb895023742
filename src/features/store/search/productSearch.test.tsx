import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { screens } from "@/app/screens";
import { registerStackScreens } from "@/navigation/stacks/registry";
import { renderNavigation } from "@/testing/renderNavigation";

beforeAll(() => registerStackScreens(screens));

type Sent = Record<string, unknown>;

const chips = {
  __typename: "ProductFilterChipConfiguration",
  position: 1,
  options: [
    { __typename: "FilterOption", label: "Boots", value: 51 },
    { __typename: "FilterOption", label: "Hats", value: 52 },
  ],
};
const filters = [
  { __typename: "ProductFilter", key: "category", defaultValue: null, configurations: [chips] },
  { __typename: "ProductFilter", key: "inStock", defaultValue: true, configurations: [] },
];

const found = (ids: string[], endCursor: string | null = null, totalCount = ids.length) => ({
  rezeProductSearch: {
    __typename: "RezeProductSearch",
    nodes: ids.map((id) => ({ __typename: "DiscoveryProduct", id, title: `Product ${id}` })),
    totalCount,
    pageInfo: { __typename: "PageInfo", hasNextPage: endCursor !== null, endCursor },
    productFilters: filters,
  },
});

const store = { reze: { __typename: "Reze", id: "5", name: "Moss", sections: [] } };

async function open(search: (sent: Sent) => unknown, params = {}) {
  const asked: Sent[] = [];
  const answer = (sent: Sent) => {
    asked.push(sent);
    return search(sent);
  };
  const { navigation } = await renderNavigation(undefined, {
    network: { Store: store, RezeProductSearch: answer },
  });
  await act(async () => navigation.navigate("Store.Index", { rezeId: "5", ...params }));
  return { asked, navigation };
}

test("a link's filters narrow a store's products, and its text and order go by themselves", async () => {
  const { asked } = await open(() => found(["1"]), {
    query: "red",
    sortBy: "PRICE_LOW",
    inStock: true,
    collection: 12,
  });
  await screen.findByText("Product 1");
  expect(asked).toEqual([
    expect.objectContaining({
      brokerId: "5",
      first: 12,
      query: "red",
      sortBy: "PRICE_LOW",
      filter: [
        { key: "inStock", value: true },
        { key: "collection", value: 12 },
      ],
    }),
  ]);
});

test("who finds nothing in a category can clear the filters, and the tabs stay meanwhile", async () => {
  const { asked } = await open(({ filter }) => {
    const isHats = (filter as { key: string; value: unknown }[]).some(({ value }) => value === 52);
    return isHats ? found([]) : found(["1", "2"]);
  });
  await screen.findByText("2 products");
  const [hats] = screen.getAllByTestId("52");
  await fireEvent.press(hats as never);
  const clear = await screen.findByText("Clear filters");
  expect(screen.queryByText("Product 1")).toBeNull();
  expect(screen.getAllByTestId("52").length).toBeGreaterThan(0);
  await fireEvent.press(clear);
  await screen.findByText("Product 1");
  expect(asked.at(-1)?.filter).toEqual([
    { key: "category", value: null },
    { key: "inStock", value: true },
  ]);
});

test("a store without products doesn't speak of filters", async () => {
  await open(() => found([]));
  await screen.findByTestId("EMPTY_PLACEHOLDER");
  expect(screen.queryByText("Clear filters")).toBeNull();
});

test("a search that fails says so instead of that there is nothing, and can be tried again", async () => {
  let isDown = true;
  await open(() => {
    if (isDown) throw new TypeError("Offline");
    return found(["1"]);
  });
  const retry = await screen.findByText("Try again");
  isDown = false;
  await fireEvent.press(retry);
  await screen.findByText("Product 1");
  await waitFor(() => expect(screen.queryByText("Try again")).toBeNull());
});
