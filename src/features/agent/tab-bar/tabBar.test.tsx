import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import type { PageSearchContext, SearchTargetType } from "@/core/currentPage/context";
import { observeEventBus } from "@/core/eventBus";
import { EMPTY_ENABLED_FLAGS, serverFlags } from "@/core/flags/flagState";
import { Experiment, FeatureFlag, Variant } from "@/core/flags/ids";
import { type Agent, useAgent } from "@/shop/agent/agentContext";
import { renderNavigation } from "@/testing/renderNavigation";
import "@/app/dynamicTabBar";
import { dynamicInputPlaceholderText } from "./placeholderText";

let app: Awaited<ReturnType<typeof renderNavigation>>;
let agent: Agent;
function Beside() {
  agent = useAgent();
  return null;
}

async function start({
  hasAgent = false,
  experiment = Experiment.DynamicTabBar as Experiment,
  network = {},
} = {}) {
  serverFlags.value = {
    ...EMPTY_ENABLED_FLAGS,
    features: hasAgent ? [FeatureFlag.NativeAgent] : [],
    experiments: [`${experiment}=${Variant.Treatment}`],
  };
  app = await renderNavigation(<Beside />, { network });
  await screen.findByTestId("search-open");
}
afterEach(() => {
  serverFlags.value = undefined;
  jest.restoreAllMocks();
});

const beOn = (page: PageSearchContext) => act(async () => app.page.setPageSearchContext(page));
const front = () => app.navigation.getCurrentRoute();
const open = () => fireEvent.press(screen.getByTestId("search-open"));
async function submit(text: string) {
  await open();
  const input = screen.getByDisplayValue("");
  await fireEvent.changeText(input, text);
  await fireEvent(input, "submitEditing");
}
const tabs = () => screen.queryAllByTestId(/^tab-item-/).map(({ props }) => props.testID.slice(9));

const store = { searchTargetType: "reze_search", rezeId: "5", rezeName: "Moss" } as const;

test.each<[string, PageSearchContext | undefined, string, object]>([
  ["everything", undefined, "DiscoverySearch", { filtersState: { query: "red mug" } }],
  [
    "the offers, also in further searches",
    { searchTargetType: "offers_search" },
    "DiscoverySearch",
    { filtersState: { query: "red mug", tovoCashOffer: true }, searchMode: 0 },
  ],
  ["the orders", { searchTargetType: "orders_search" }, "OrdersSearch", { query: "red mug" }],
  ["a store", store, "Store.ProductListing", { rezeId: "5", query: "red mug", initialQuery: "red mug" }],
])("without the agent it searches %s", async (_case, page, name, params) => {
  await start();
  if (page) await beOn(page);
  await submit(" red mug ");
  expect(front()).toMatchObject({ name, params });
  await waitFor(() => expect(screen.queryByTestId("search-close")).toBeNull());
});

test("the user takes the store out and searches everywhere, for the same words too", async () => {
  await start();
  await beOn({ ...store, query: "mug" });
  await open();
  await fireEvent.press(screen.getByRole("button", { name: "Remove item 1" }));
  screen.getByLabelText("Search Tovo");
  await fireEvent(screen.getByDisplayValue("mug"), "submitEditing");
  expect(front()).toMatchObject({ name: "DiscoverySearch", params: { filtersState: { query: "mug" } } });
});

test("a page's search ends with the page", async () => {
  await start();
  await fireEvent.press(screen.getByTestId("tab-item-Orders"));
  await waitFor(() => expect(app.page.pageSearchContext.value?.searchTargetType).toBe("orders_search"));
  await fireEvent.press(screen.getByTestId("tab-item-Home"));
  await waitFor(() => expect(app.page.pageSearchContext.value).toBeUndefined());
});

test("while a page's search fades out, none begins for the page that comes", async () => {
  let end: ((isDone: boolean) => void) | undefined;
  const fade = (to: number, _animation: object, done?: typeof end) => {
    end = done ?? end;
    return to;
  };
  jest.spyOn(jest.requireMock("react-native-reanimated"), "withTiming").mockImplementation(fade as never);
  await start();
  await fireEvent.press(screen.getByTestId("tab-item-Orders"));
  await open();
  await fireEvent.changeText(screen.getByDisplayValue(""), "mug");
  await act(async () => app.navigation.navigate("Product.Details", { productId: "1" }));
  screen.getByDisplayValue("mug");
  screen.getByLabelText("Search your orders");
  screen.getByRole("button", { name: "Remove item 1" });
  await act(async () => end?.(true));
  expect(screen.queryByTestId("search-close")).toBeNull();
  expect(app.requests.map(({ name }) => name)).not.toContain("UserRecentSearches");

  await open();
  await fireEvent.changeText(screen.getByDisplayValue(""), "mug");
  await fireEvent.press(screen.getByTestId("search-close"));
  await fireEvent.press(screen.getByTestId("search-open", { includeHiddenElements: true }));
  screen.getByDisplayValue("");
});

test("a conversation that home led to takes questions, also where the agent has no tab", async () => {
  serverFlags.value = EMPTY_ENABLED_FLAGS;
  app = await renderNavigation(<Beside />);
  expect(screen.queryByTestId("search-open")).toBeNull();
  const heard = jest.fn();
  const end = observeEventBus(["agent_chat_message"], heard);
  await act(async () => app.navigation.navigate("Agent.Index", { conversationId: "c1" }));
  await screen.findByTestId("search-open");
  await submit("why?");
  expect(heard.mock.lastCall?.[0]).toMatchObject({ message: "why?" });
  end();
});

describe("with the agent a text", () => {
  const heard = jest.fn();
  let end: () => void;
  beforeEach(async () => {
    heard.mockClear();
    end = observeEventBus(["agent_chat_message", "agent_search_query_update"], (payload, id) =>
      heard(id, payload),
    );
    await start({ hasAgent: true });
  });
  afterEach(() => end());

  const converse = (navigationRouteKey = front()?.key ?? "") =>
    act(async () =>
      agent.actions.setConversationToContinueIn({ conversationId: "c1", title: "Mugs", navigationRouteKey }),
    );
  const chat = ["agent_chat_message", { message: "why?", messageContextItems: [] }];

  test("opens a conversation about the store in front", async () => {
    await beOn(store);
    await submit("why?");
    expect(front()).toMatchObject({ name: "Agent.Index", params: { query: "why?", rezeId: "5" } });
    expect(front()?.params).toHaveProperty("initialMessageContextItems.0.type", "reze");
  });

  test("goes to the conversation in front, or to the search beside it", async () => {
    await act(async () => app.navigation.navigate("Agent.Index"));
    await beOn({ searchTargetType: "agent_search" });
    await converse();
    await submit("why?");
    expect(heard.mock.calls).toEqual([chat]);
    await act(async () => agent.actions.setSearchRouteKey(front()?.key));
    await submit("mugs");
    expect(heard).toHaveBeenLastCalledWith("agent_search_query_update", { query: "mugs" });
  });

  test("goes back to the conversation below, and else continues it in a new screen", async () => {
    await act(async () => app.navigation.navigate("Agent.Index"));
    await converse();
    await act(async () => app.navigation.navigate("Product.Details", { productId: "1" }));
    await submit("why?");
    expect(front()?.name).toBe("Agent.Index");
    await waitFor(() => expect(heard.mock.calls).toEqual([chat]));

    await converse("gone");
    await act(async () => app.navigation.navigate("Product.Details", { productId: "1" }));
    await submit("and now?");
    expect(front()).toMatchObject({
      name: "Agent.Index",
      params: { query: "and now?", conversationId: "c1" },
    });
  });
});

test("what a store suggests is searched for in the store, not asked the agent", async () => {
  const items = [{ __typename: "SearchTerm", id: "1", term: "mugs" }];
  const popular = { __typename: "ProductSearchModuleSearchTermList", id: "popular", items };
  await start({
    hasAgent: true,
    network: { RezeTypeahead: { rezeTypeahead: { __typename: "RezeTypeahead", nodes: [popular] } } },
  });
  await beOn(store);
  await open();
  await fireEvent.press(await screen.findByText("mugs"));
  expect(front()).toMatchObject({ name: "Store.ProductListing", params: { rezeId: "5", query: "mugs" } });
});

test("where users search, the bar shows only the tab that is open, until they ask for the others", async () => {
  await start();
  expect(tabs()).toEqual(["Home", "Orders", "Account"]);
  await act(async () => app.navigation.navigate("Product.Details", { productId: "1" }));
  expect(tabs()).toEqual(["Home"]);
  await fireEvent.press(screen.getByTestId("tab-item-Home"));
  expect(front()?.name).toBe("Product.Details");
  expect(tabs()).toEqual(["Home", "Orders", "Account"]);
  await fireEvent.press(screen.getByTestId("tab-item-Orders"));
  expect(front()?.name).toBe("Orders.Index");
});

test("a tab without a place in the bar leaves the ways to the others", async () => {
  await start({ hasAgent: true });
  await act(async () => app.navigation.navigate("Threads"));
  expect(tabs()).toEqual(["Home", "Orders", "Account"]);
});

test("with dynamic heights the search has a tab, and the account none", async () => {
  await start({ experiment: Experiment.DynamicHeights });
  expect(tabs()).toEqual(["Home", "Search", "Orders"]);
});

const situation = {
  isNativeAgentEnabled: false,
  hasStoreContext: false,
  hasProductContext: false,
  hasOrderContext: false,
  hasOrdersPageContext: false,
  isNewThread: false,
};
test.each<[SearchTargetType | undefined, Partial<typeof situation>, string]>([
  [undefined, { isNativeAgentEnabled: true }, "Search Tovo"],
  ["reze_search", {}, "Search Moss"],
  ["reze_search", { isNativeAgentEnabled: true }, "Search"],
  ["reze_search", { isNativeAgentEnabled: true, hasStoreContext: true }, "Search Moss"],
  ["agent_search", {}, "Ask for more"],
  ["agent_search", { isNewThread: true }, "Search"],
  ["product_details", {}, "Search Tovo"],
  ["order_details", {}, "Ask about this order"],
  ["order_details", { isNativeAgentEnabled: true }, "Search"],
])("on a page for %s, with %j, the input says “%s”", (searchTargetType, given, text) => {
  const pageSearchContext = searchTargetType && { ...store, searchTargetType };
  expect(dynamicInputPlaceholderText({ ...situation, ...given, pageSearchContext })).toBe(text);
});
