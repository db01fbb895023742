import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { analyticsReporter } from "@/analytics/quillet/pipeline/reporter";
import { screens } from "@/app/screens";
import { registerStackScreens } from "@/navigation/stacks/registry";
import { state as measured } from "@/observability/instrumentation/observability";
import { renderNavigation } from "@/testing/renderNavigation";

beforeAll(() => registerStackScreens(screens));

type Sent = Record<string, unknown>;

const found = (ids: string[]) => ({
  rezeProductSearch: {
    __typename: "RezeProductSearch",
    nodes: ids.map((id) => ({ __typename: "DiscoveryProduct", id, title: `Product ${id}` })),
    totalCount: ids.length,
    pageInfo: { __typename: "PageInfo", hasNextPage: false, endCursor: null },
    productFilters: [],
  },
});
const offer = {
  __typename: "DiscountOffer",
  id: "thanks",
  discount: { __typename: "OfferedDiscount", code: "X", description: "$10 off", conditions: [] },
};

test("a search that finds nothing says for what, and leads to all that the store can sell", async () => {
  const asked: Sent[] = [];
  const reported = jest.spyOn(analyticsReporter, "reportEvent");
  const { navigation } = await renderNavigation(undefined, {
    network: {
      StoreMeta: { reze: { __typename: "Reze", id: "5", name: "Moss", corvaneId: "75" } },
      RezeOffers: { reze: { __typename: "Reze", id: "5", offers: [offer] } },
      RezeProductSearch(sent: Sent) {
        asked.push(sent);
        return found(sent.query ? [] : ["1"]);
      },
    },
  });
  const params = { rezeId: "5", query: "red mug", initialQuery: "red mug", inStock: false };
  await act(async () => navigation.navigate("Store.ProductListing", params));
  await screen.findByText("Nothing found for “red mug”");
  expect(asked[0]).toMatchObject({
    brokerId: "5",
    first: 6,
    query: "red mug",
    filter: expect.arrayContaining([
      { key: "inStock", value: true },
      { key: "dynamicFilterVAvailability", value: '{"available":true}' },
    ]),
  });

  await fireEvent.press(screen.getByText("Show all products"));
  await screen.findByText("Product 1");
  await screen.findByText("1 product from Moss");

  // The store's offers stand above them.
  await screen.findByText("$10 off");
  await waitFor(() =>
    expect(reported).toHaveBeenCalledWith(
      expect.objectContaining({ type: "marketing_activity_impression", entityId: "thanks", brokerId: 5 }),
      expect.anything(),
    ),
  );
});

test("what a category hides is not called missing, and is found once that is cleared", async () => {
  let answer = (_: unknown) => {};
  const { navigation } = await renderNavigation(undefined, {
    network: {
      RezeProductSearch: ({ filter }: { filter: { key: string }[] }) =>
        filter.some(({ key }) => key === "category")
          ? new Promise((resolve) => (answer = resolve))
          : found(["1"]),
    },
  });
  const params = { rezeId: "5", query: "gloves", initialQuery: "gloves", category: 3 };
  await act(async () => navigation.navigate("Store.ProductListing", params));
  // Its speed is measured until then.
  expect(measured.attributes.value).toMatchObject({ screen: "Store.ProductListing", interactive: false });
  await act(async () => answer(found([])));
  expect(measured.attributes.value).toMatchObject({ interactive: true });
  await screen.findByText("Nothing found for “gloves” with these filters");
  await fireEvent.press(screen.getByText("Clear filters"));
  await screen.findByText("Product 1");
});

test("a search that gets an empty answer offers another try, and its speed is measured until then", async () => {
  const { navigation } = await renderNavigation(undefined, {
    network: { RezeProductSearch: { rezeProductSearch: null } },
  });
  await act(async () => navigation.navigate("Store.ProductListing", { rezeId: "5" }));
  await screen.findByTestId("error-view-cta");
  expect(measured.attributes.value).toMatchObject({ screen: "Store.ProductListing", interactive: true });
});
