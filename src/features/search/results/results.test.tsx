import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { analyticsReporter } from "@/analytics/quillet/pipeline/reporter";
import { EMPTY_ENABLED_FLAGS, serverFlags } from "@/core/flags/flagState";
import { FeatureFlag } from "@/core/flags/ids";
import { renderNavigation } from "@/testing/renderNavigation";
import type { FiltersState } from "../filters/filtersState";

const reported = jest.spyOn(analyticsReporter, "reportEvent").mockImplementation(() => undefined);
beforeEach(() => reported.mockClear());
afterEach(() => {
  serverFlags.value = undefined;
});

const answer = (...nodes: object[]) => ({
  productSearchModular: {
    __typename: "ProductSearchModularConnection",
    nodes,
    pageInfo: { __typename: "PageInfo", hasNextPage: false, endCursor: null },
    productFilters: [],
  },
});

async function search(filtersState: FiltersState, ...nodes: object[]) {
  const asked: { query?: string; filter: { key: string; value: unknown }[] }[] = [];
  const { navigation } = await renderNavigation(undefined, {
    network: {
      productSearchModular: (variables: never) => {
        asked.push(variables);
        return answer(...nodes);
      },
    },
  });
  await act(async () => navigation.push("DiscoverySearch", { filtersState }));
  const lastFilters = () =>
    Object.fromEntries(asked.at(-1)?.filter.map(({ key, value }) => [key, value]) ?? []);
  return { navigation, asked, lastFilters };
}

const hard = {
  __typename: "ProductSearchModuleHardAutoCorrection",
  id: "h",
  suggestedQuery: "boots",
  originalQuery: "botos",
};
const soft = { __typename: "ProductSearchModuleSoftAutoCorrection", id: "s", suggestedQuery: "boots" };
const related = {
  __typename: "ProductSearchModuleRelatedSearches",
  id: "r",
  title: "Related",
  matchedTerm: "boots",
  suggestions: [
    { __typename: "Suggestion", id: "1", term: "hats" },
    { __typename: "Suggestion", id: "2", term: "red boots" },
  ],
};

test.each([
  ["botos", hard, "botos", "ignore_hard_auto_correct"],
  ["boots", soft, "boots", "soft_auto_correct_accepted"],
  ["hats", related, "hats", undefined],
])(
  "%j leads from the results to a search of its own, in the same mode",
  async (text, module, query, autoCorrect) => {
    const { asked, lastFilters } = await search(
      { query: "bots", tovoCashOffer: true, price: { max: 50 } },
      module,
    );
    const way = await screen.findByText(text);
    await fireEvent.press(way);
    await waitFor(() => expect(asked.at(-1)?.query).toBe(query));
    expect(lastFilters()).toMatchObject(autoCorrect ? { autoCorrect } : {});
    expect(lastFilters()).not.toHaveProperty("price");
  },
);

test("the canvas beside corrected results is of the same products", async () => {
  serverFlags.value = { ...EMPTY_ENABLED_FLAGS, features: [FeatureFlag.ProductCanvas] };
  const { asked } = await search({ query: "botos" }, hard, related);
  await screen.findByText("hats");
  await waitFor(() => expect(asked.map(({ query }) => query)).toEqual(["botos", "boots"]));
});

test("what looks like a number of the user's own is not reported", async () => {
  await search({ query: "1" }, { ...hard, originalQuery: "4111111111111111" });
  const typed = await screen.findByText("4111111111111111");
  await fireEvent.press(typed);
  const tap = reported.mock.calls.find(([{ type }]) => type === "product_search_serp_result_action");
  expect(tap?.[0]).toMatchObject({ selectedId: "!REDACTED!", selectedModuleId: "h" });
  expect(JSON.stringify(reported.mock.calls)).not.toContain("4111111111111111");
});

const store = { __typename: "Reze", id: "7", name: "Kiln", websiteUrl: "https://kiln.example" };

test.each([
  ["its own website", "ELIGIBLE_AND_NOT_VISIBLE", store, "StorefrontWebview"],
  ["its page", "VISIBLE_AND_DISCOVERABLE", store, "Store.Index"],
  ["its page", "ELIGIBLE_AND_NOT_VISIBLE", { ...store, websiteUrl: null }, "Store.Index"],
])("a store opens %s when it is %s", async (_place, inAppVisibilityStatus, reze, route) => {
  const { navigation } = await search(
    { query: "kiln" },
    {
      __typename: "ProductSearchModuleMerchantCard",
      id: "m",
      reze: { ...reze, inAppVisibilityStatus },
    },
  );
  const card = await screen.findByTestId("MERCHANT_CARD_TOUCHABLE");
  await fireEvent.press(card);
  await waitFor(() => expect(navigation.getCurrentRoute()?.name).toBe(route));
});
