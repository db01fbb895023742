import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { analyticsReporter } from "@/analytics/quillet/pipeline/reporter";
import { fakeVisibility } from "@/testing/fakeVisibility";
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
  return navigation;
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

const option = (value: boolean | null) => ({
  __typename: "FilterOption",
  label: "On sale",
  value,
  configuration: { __typename: "FilterOptionConfiguration", checked: Boolean(value) },
});
const onSale = {
  __typename: "ProductFilter",
  key: "onSale",
  configurations: [
    {
      __typename: "ProductFilterPillConfiguration",
      filterKind: "TOGGLE",
      title: "On sale",
      options: [option(true), option(null)],
    },
  ],
};

test("a search that finds nothing leads on: without its filters, then to the categories", async () => {
  let isSoldOut = false;
  const navigation = await search(({ filter }) => {
    const isFiltered = (filter as { key: string; value: unknown }[]).some(
      ({ key, value }) => key === "onSale" && value,
    );
    const { productSearchModular } = answer(isFiltered || isSoldOut ? [] : [list("a", "1")]);
    return { productSearchModular: { ...productSearchModular, productFilters: [onSale] } };
  });
  await screen.findByText("Boot 1");
  await fireEvent.press(screen.getByText("On sale"));
  isSoldOut = true;
  await fireEvent.press(await screen.findByText("Clear the filters"));
  await fireEvent.press(await screen.findByText("See all categories"));
  expect(navigation.getCurrentRoute()?.name).toBe("Category");
});

const shoes = { categoryGid: "gid://Shoes", name: "Shoes", hasChildren: false };
const categories = {
  __typename: "ProductFilter",
  key: "category",
  configurations: [
    {
      __typename: "ProductFilterChipConfiguration",
      options: [{ __typename: "FilterOption", label: "Shoes", value: shoes }],
    },
  ],
};

test("a category over the results is reported as seen once in a visit, though other filters bring other results", async () => {
  const show = fakeVisibility();
  const reported = jest.spyOn(analyticsReporter, "reportEvent").mockImplementation(() => undefined);
  let send = () => {};
  const navigation = await search(async ({ filter }) => {
    if (JSON.stringify(filter).includes("onSale")) await new Promise<void>((resolve) => (send = resolve));
    const { productSearchModular } = answer([list("a", "1")]);
    return { productSearchModular: { ...productSearchModular, productFilters: [onSale, categories] } };
  });
  await screen.findByText("Boot 1");
  await show(1);
  await fireEvent.press(screen.getByText("On sale"));
  await show(1);
  await act(async () => send());
  await screen.findByText("Boot 1");
  await show(1);
  const seen = () =>
    reported.mock.calls.filter(([event]) => "entityId" in event && event.entityId === shoes.categoryGid);
  expect(seen()).toHaveLength(1);
  await act(async () => navigation.navigate("Account.Settings"));
  await act(async () => navigation.goBack());
  await show(1);
  expect(seen()).toHaveLength(2);
  reported.mockRestore();
  Reflect.deleteProperty(globalThis, "IntersectionObserver");
});

test("a smaller category opens above the larger one, with the filters that were chosen there", async () => {
  const asked: string[] = [];
  const navigation = await search(({ query, filter }) => {
    asked.push(JSON.stringify([query, filter]));
    const isLarge = !asked.at(-1)?.includes("gid://Shoes");
    const { productSearchModular } = answer([list("a", "1")]);
    return {
      productSearchModular: {
        ...productSearchModular,
        productFilters: isLarge ? [onSale, categories] : [onSale],
      },
    };
  });
  await fireEvent.press(await screen.findByText("On sale"));
  await fireEvent.press(await screen.findByText("Shoes"));
  await waitFor(() => expect(asked.at(-1)).toMatch(/^\["boots".*gid:\/\/Shoes.*"onSale","value":true/));
  expect(navigation.getCurrentRoute()?.params).toMatchObject({ referrer: "DrillDown" });
  await act(async () => navigation.goBack());
  await screen.findByText("All categories");
});

test("the next page joins the first one as the end comes near", async () => {
  await search(({ after }) => (after ? answer([list("b", "2")]) : answer([list("a", "1")], "next")));
  await screen.findByText("Boot 1");
  await fireEvent(screen.getByTestId("SEARCH_RESULTS"), "endReached");
  await screen.findByText("Boot 2");
  screen.getByText("Boot 1");
});

test("a next page that fails leaves the products, and can be tried again below them", async () => {
  let isDown = true;
  await search(({ after }) => {
    if (!after) return answer([list("a", "1")], "next");
    if (isDown) throw new TypeError("Offline");
    return answer([list("b", "2")]);
  });
  await screen.findByText("Boot 1");
  await fireEvent(screen.getByTestId("SEARCH_RESULTS"), "endReached");
  const retry = await screen.findByText("Try again");
  screen.getByText("Boot 1");
  isDown = false;
  await fireEvent.press(retry);
  await screen.findByText("Boot 2");
  expect(screen.queryByText("Try again")).toBeNull();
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
