import { act, screen, waitFor } from "@testing-library/react-native";
import { analyticsReporter } from "@/analytics/quillet/pipeline/reporter";
import { produceEventBusEvent } from "@/core/eventBus";
import { sleep } from "@/core/lib/sleep";
import { useAppState } from "@/navigation/underCart/appState";
import { renderNavigation } from "@/testing/renderNavigation";

const promotionFor = (place: string, primaryText = "$3 on us") => ({
  promotions: { nodes: [{ handle: "perk", display: { __typename: place, primaryText } }] },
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

let cart: ReturnType<typeof useAppState>;
function Cart() {
  cart = useAppState();
  return null;
}

async function search(answer: () => unknown, tab = "Home", found: unknown = results) {
  const app = await renderNavigation(<Cart />, {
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

/** The second search, which knows the promotion from the first one. */
async function searchAgain(answer: () => unknown) {
  const app = await search(answer);
  await act(async () => app.navigation.push("DiscoverySearch", { filtersState: { query: "hats" } }));
  return app;
}

test("a promotion that is known already counts as seen on the page that shows it", async () => {
  const { page } = await searchAgain(() => promotionFor("PromotionsScreenHeader"));
  await waitFor(() => expect(seenOn()).toEqual([page.getPageViewUuid()]));
});

test("a promotion that a purchase from the cart brings counts as seen once the cart is closed", async () => {
  let text = "$3 on us";
  const { page } = await searchAgain(() => promotionFor("PromotionsScreenHeader", text));
  await waitFor(() => expect(seenOn()).toHaveLength(1));
  await act(async () => cart.openUnderCart());
  report.mockClear();
  text = "$5 on us";
  await act(async () => produceEventBusEvent("order_confirmed", { orderId: "1" }));
  await screen.findAllByText(text, { includeHiddenElements: true });
  await act(() => sleep(0));
  expect(seenOn()).toEqual([]);
  await act(async () => cart.closeUnderCart());
  await waitFor(() => expect(seenOn()).toEqual([page.getPageViewUuid()]));
});
