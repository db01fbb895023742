import { act, screen, waitFor } from "@testing-library/react-native";
import { analyticsReporter } from "@/analytics/quillet/pipeline/reporter";
import { renderNavigation } from "@/testing/renderNavigation";

const promotionFor = (place: string) => ({
  promotions: { nodes: [{ handle: "perk", display: { __typename: place, primaryText: "$3 on us" } }] },
});
const results = {
  productSearchModular: {
    __typename: "ProductSearchModularConnection",
    nodes: [],
    pageInfo: { __typename: "PageInfo", hasNextPage: false, endCursor: null },
    productFilters: [],
  },
};

/** No test lays anything out: until then it is hidden. */
const promotion = () => screen.queryByTestId("PROMOTIONS_SCREEN_HEADER", { includeHiddenElements: true });

const report = jest.spyOn(analyticsReporter, "reportEvent");
beforeEach(() => report.mockClear());

/** The page views in which a promotion has counted as seen. */
const seenOn = () =>
  report.mock.calls.flatMap(([{ type }, context]) =>
    type === "entity_card_impression" ? [context.page.pageViewUuid] : [],
  );

async function search(answer: () => unknown, tab = "Home", found: unknown = results) {
  const app = await renderNavigation(undefined, {
    network: {
      productSearchModular: found,
      PromotionsScreenHeader: ({ screenName }: { screenName?: string }) =>
        screenName === "search" ? answer() : { promotions: null },
      PromotionImpression: {},
    },
  });
  await act(async () => app.navigation.navigate(tab as "Home"));
  await act(async () => app.navigation.push("DiscoverySearch", { filtersState: { query: "boots" } }));
  return app;
}

test("a promotion that comes late waits until the user has been elsewhere", async () => {
  let answer: (promotions: unknown) => void = () => undefined;
  const { navigation, page, requests } = await search(
    () => new Promise((resolve) => (answer = resolve)),
    "Home",
    // The search bar can be pressed before they come.
    () => new Promise(() => undefined),
  );
  await waitFor(() => expect(screen.getByRole("search")).toBeVisible());
  await act(async () => answer(promotionFor("PromotionsScreenHeader")));
  expect(promotion()).toBeNull();
  await act(async () => navigation.navigate("Account"));
  await act(async () => navigation.navigate("Home"));
  expect(promotion()).toBeOnTheScreen();
  await waitFor(() => expect(seenOn()).toEqual([page.getPageViewUuid()]));
  const impression = requests.find(({ name }) => name === "PromotionImpression");
  expect(impression?.sent).toMatchObject({ promotionHandle: "perk", screenName: "search" });
});

test("the search's own tab asks for no promotion, and one for another place doesn't show", async () => {
  const asked = jest.fn(() => promotionFor("PromotionsInlineBanner"));
  const { navigation } = await search(asked, "Search");
  await waitFor(() => expect(screen.getByTestId("SEARCH_RESULTS")).toBeOnTheScreen());
  expect(asked).not.toHaveBeenCalled();
  await act(async () => navigation.navigate("Home"));
  await act(async () => navigation.push("DiscoverySearch", { filtersState: { query: "hats" } }));
  await waitFor(() => expect(asked).toHaveBeenCalled());
  expect(promotion()).toBeNull();
});

test("a promotion that is known already counts as seen on the page that shows it", async () => {
  const { navigation, page } = await search(() => promotionFor("PromotionsScreenHeader"));
  await waitFor(() => expect(seenOn()).toEqual([page.getPageViewUuid()]));
  report.mockClear();
  await act(async () => navigation.push("DiscoverySearch", { filtersState: { query: "hats" } }));
  await waitFor(() => expect(seenOn()).toEqual([page.getPageViewUuid()]));
});
