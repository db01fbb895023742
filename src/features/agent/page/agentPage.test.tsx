import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { useImperativeHandle } from "react";
import { Platform } from "react-native";
import { WebView } from "react-native-webview";
import { WEB_SITES } from "@/core/endpoints";
import { produceEventBusEvent } from "@/core/eventBus";
import { sharedSlot } from "@/core/state/sharedState";
import { AGENT_URL } from "@/features/agent/constants";
import { type Agent, useAgent } from "@/shop/agent/agentContext";
import type { Answers } from "@/testing/fakeNetwork";
import { renderNavigation } from "@/testing/renderNavigation";
import { useSignedInUser } from "@/testing/useSignedInUser";
import { openingOf } from "./loadPolicy";

interface Page {
  source?: { uri: string };
  onMessage: (event: object) => void;
  onLoadStart: (event: object) => void;
  onNavigationStateChange: (event: object) => void;
  injectedJavaScriptBeforeContentLoaded: string;
  onError: (event: object) => void;
  onContentProcessDidTerminate: () => void;
}
const view = jest.mocked(WebView as unknown as (props: Page & { ref: React.Ref<object> }) => null);
const inject = jest.fn<void, [string]>();
/** What the page has been told. */
const told = () =>
  inject.mock.calls.map(([script]) => {
    const [, event = ""] = /MessageEvent\("message", (.*)\)\);/.exec(script) ?? [];
    return JSON.parse(JSON.parse(event).data);
  });

const toast = sharedSlot("toastDescription", null);
let agent: Agent;
function Beside() {
  useSignedInUser("BasicAccount");
  agent = useAgent();
  return null;
}

const conversation = (id: string) => ({
  agentConversationCreate: { agentConversation: { __typename: "Conversation", id } },
});

async function open(params: object = {}, network: Answers = {}) {
  inject.mockClear();
  view.mockImplementation(({ ref }) => {
    useImperativeHandle(ref, () => ({ injectJavaScript: inject }));
    return null;
  });
  const app = await renderNavigation(<Beside />, {
    network: {
      AgentCreateConversation: conversation("7"),
      TovoSessionUrl: { tovoSessionUrl: null },
      AgentProductFeedback: { agentConversation: null },
      ...network,
    },
  });
  await act(async () => app.navigation.push("Agent.Index", params));
  await waitFor(() => expect(view).toHaveBeenCalled());
  const page = () => view.mock.lastCall?.[0] as Page;
  const says = (type: string, fields = {}, url: string = WEB_SITES.app) =>
    act(async () => page().onMessage({ nativeEvent: { data: JSON.stringify({ type, ...fields }), url } }));
  return { ...app, page, says, front: () => app.navigation.getCurrentRoute() };
}

const gid = "gid://corvane/AgentConversation/7";

test("questions wait for the page, follow their conversation, and outlive a page that loads anew", async () => {
  const { says, page, front } = await open({ query: "Red mugs?" });
  await waitFor(() => expect(agent.conversationToContinueIn.value?.conversationId).toBe(gid));
  expect(agent.conversationToContinueIn.value?.navigationRouteKey).toBe(front()?.key);
  expect(told()).toEqual([]);
  const context = { images: [], resources: {} };
  const question = { type: "SEND_MESSAGE", message: "Red mugs?", context, conversationId: gid };
  const opening = { type: "OPEN_CONVERSATION", conversationId: gid };
  await says("READY_TO_POST_MESSAGE");
  await says("READY_TO_POST_MESSAGE");
  expect(told()).toEqual([opening, question]);

  await says("STREAMING_STATE_CHANGED", { isStreaming: true });
  expect(agent.stopAnswer.value).toBeDefined();
  inject.mockClear();
  await act(async () => page().onLoadStart({ nativeEvent: { loading: true } }));
  expect(agent.stopAnswer.value).toBeUndefined();
  await act(async () => produceEventBusEvent("agent_chat_message", { message: "And blue?" }));
  expect(told()).toEqual([]);
  await says("READY_TO_POST_MESSAGE");
  expect(told()).toEqual([opening, { ...question, message: "And blue?" }]);
});

test("only a new page misses questions: Android also calls a changed address a start", async () => {
  const platform = jest.replaceProperty(Platform, "OS", "android");
  const { says, page } = await open();
  platform.restore();
  await says("READY_TO_POST_MESSAGE");
  const ask = (message: string) => act(async () => produceEventBusEvent("agent_chat_message", { message }));
  await act(async () => page().onLoadStart({ nativeEvent: { loading: true } }));
  await ask("Why?");
  expect(told().at(-1)).toMatchObject({ message: "Why?" });

  const postMessage = (data: string) => page().onMessage({ nativeEvent: { data, url: AGENT_URL } });
  await act(async () =>
    new Function("window", page().injectedJavaScriptBeforeContentLoaded)({
      ReactNativeWebView: { postMessage },
    }),
  );
  await ask("And how?");
  expect(told().at(-1)).toMatchObject({ message: "Why?" });
  await says("READY_TO_POST_MESSAGE");
  expect(told().at(-1)).toMatchObject({ message: "And how?" });
});

test("a page that the phone has ended comes again, and one that ends at once with the next question", async () => {
  const { says, page } = await open({ conversationId: "7" });
  const end = () => act(async () => page().onContentProcessDidTerminate());
  await says("READY_TO_POST_MESSAGE");
  await end();
  expect(screen.queryByRole("button", { name: /try to load/i })).toBeNull();
  await says("READY_TO_POST_MESSAGE");
  await end();
  screen.getByRole("button", { name: /try to load/i });
  inject.mockClear();
  await act(async () => produceEventBusEvent("agent_chat_message", { message: "Why?" }));
  await says("READY_TO_POST_MESSAGE");
  expect(told()).toMatchObject([{ type: "OPEN_CONVERSATION" }, { message: "Why?", conversationId: gid }]);
});

test("from the payments site a button leads back to the conversation", async () => {
  const { says, page } = await open({ conversationId: "7" });
  await says("READY_TO_POST_MESSAGE");
  const leadTo = (url: string) => act(async () => page().onNavigationStateChange({ url }));
  await leadTo("https://payments.example/pay");
  inject.mockClear();
  await fireEvent.press(screen.getByRole("button", { name: "Back to the chat" }));
  await leadTo(AGENT_URL);
  await says("READY_TO_POST_MESSAGE");
  expect(told()).toEqual([{ type: "OPEN_CONVERSATION", conversationId: gid }]);
  expect(screen.queryByRole("button", { name: "Back to the chat" })).toBeNull();
});

test("questions follow the page into another conversation, where the first one is gone", async () => {
  const { says } = await open({ query: "Red mugs?" });
  await says("READY_TO_POST_MESSAGE");
  await waitFor(() => expect(told().at(-1)).toMatchObject({ type: "SEND_MESSAGE", conversationId: gid }));
  await says("SET_CONVERSATION_ID", { conversationId: "8" });
  await act(async () => produceEventBusEvent("agent_chat_message", { message: "And blue?" }));
  expect(told().at(-1)).toMatchObject({ conversationId: "gid://corvane/AgentConversation/8" });
});

test("only the conversation in front takes a question", async () => {
  const { says, navigation } = await open({ conversationId: "3" });
  await says("READY_TO_POST_MESSAGE");
  await act(async () => navigation.push("Product.Details", { productId: "1" }));
  inject.mockClear();
  await act(async () => produceEventBusEvent("agent_chat_message", { message: "Why?" }));
  expect(told()).toEqual([]);
  await act(async () => navigation.goBack());
  await act(async () => produceEventBusEvent("agent_chat_message", { message: "Why?" }));
  expect(told()).toMatchObject([{ message: "Why?", conversationId: "gid://corvane/AgentConversation/3" }]);
  await act(async () => navigation.goBack());
  expect(agent.conversationToContinueIn.value).toBeUndefined();
});

test("a page between two conversations belongs to the one below it", async () => {
  const { navigation, front } = await open({ conversationId: "3" });
  const first = front()?.key;
  const continued = () => agent.conversationToContinueIn.value?.navigationRouteKey;
  await act(async () => navigation.push("Product.Details", { productId: "1" }));
  await act(async () => navigation.push("Agent.Index", { conversationId: "3" }));
  expect(continued()).toBe(front()?.key);
  await act(async () => navigation.goBack());
  expect(continued()).toBe(first);
  await act(async () => navigation.push("Agent.Index", { conversationId: "3" }));
  await act(async () => navigation.popToTop());
  expect(continued()).toBeUndefined();
});

test.each([
  ["NAVIGATE_TO_PRODUCT", { productId: "5" }, "Product.Details", { productId: "5" }],
  ["NAVIGATE_TO_ORDER", { orderId: "8" }, "OrderManagement", { orderId: "8" }],
  [
    "NAVIGATE_TO_REZE",
    { rezeId: "2", searchParams: { rezeId: "3", referralPage: "x", query: "mug" } },
    "Store.Index",
    { rezeId: "3", referralPage: { pageType: "agent" }, query: "mug" },
  ],
])(
  "the page asks with %s for a screen of the app, if it is the app's own",
  async (type, fields, name, params) => {
    const { says, front } = await open();
    await says(type, fields, "https://payments.example");
    await says(type, {});
    expect(front()?.name).toBe("Agent.Index");
    await says(type, fields);
    expect(front()).toMatchObject({ name, params });
  },
);

test("a cart that the page has just filled is asked for before it is said to be missing", async () => {
  const reze = { __typename: "Reze", id: "2", name: "Boots & Co" };
  const productVariant = { __typename: "StorefrontProductVariant", id: "v" };
  const line = { __typename: "CartLine", id: "l", quantity: 1, productVariant };
  const lines = { __typename: "CartLineConnection", nodes: [line] };
  const cart = { __typename: "Cart", id: "c", totalQuantity: 1, reze, lines };
  const nodes: object[] = [];
  const pageInfo = { __typename: "PageInfo", hasNextPage: false };
  const create = jest.fn(() => new Error("sold out"));
  const { says } = await open(
    {},
    {
      Carts: () => ({ carts: { __typename: "CartConnection", nodes: [...nodes], pageInfo } }),
      CheckoutWithCartCreate: create,
    },
  );
  await says("NAVIGATE_TO_CHECKOUT", { cartId: "c", rezeId: "2" });
  await waitFor(() => expect(toast.peek()?.text).toMatch(/can’t find this cart/));
  nodes.push(cart);
  await says("NAVIGATE_TO_CHECKOUT", { cartId: "c" });
  expect(create).not.toHaveBeenCalled();
  await says("NAVIGATE_TO_CHECKOUT", { cartId: "c", rezeId: "2" });
  await waitFor(() => expect(create).toHaveBeenCalledTimes(1));
});

test("the search beside the conversation goes on with what was searched last", async () => {
  const { says, requests } = await open();
  await says("NAVIGATE_TO_SEARCH");
  await act(async () => produceEventBusEvent("agent_search_query_update", { query: "lamps" }));
  await fireEvent.press(screen.getByRole("tab", { name: "Chat" }));
  const before = requests.length;
  await fireEvent.press(screen.getByRole("tab", { name: "Search" }));
  await waitFor(() => expect(JSON.stringify(requests.slice(before))).toContain("lamps"));
});

test("of the searches beside two conversations, the one in front gets what the user types", async () => {
  const { says, navigation, front } = await open(
    {},
    {
      productSearchModular: ({ query }: { query: string }) => {
        const suggestions = [{ __typename: "Suggestion", id: query, term: `used ${query}` }];
        const nodes = [{ __typename: "ProductSearchModuleRelatedSearches", id: query, suggestions }];
        const pageInfo = { __typename: "PageInfo", hasNextPage: false };
        return { productSearchModular: { __typename: "ProductSearchModularConnection", nodes, pageInfo } };
      },
    },
  );
  await says("NAVIGATE_TO_SEARCH", { searchTerm: "boots" });
  await screen.findByText("used boots");
  const below = front()?.key;
  await act(async () => navigation.push("Agent.Index"));
  await says("NAVIGATE_TO_SEARCH", { searchTerm: "hats" });
  await screen.findByText("used hats");
  expect(agent.searchRouteKey.value).toBe(front()?.key);
  await act(async () => produceEventBusEvent("agent_search_query_update", { query: "lamps" }));
  await screen.findByText("used lamps");
  await act(async () => navigation.goBack());
  screen.getByText("used boots");
  expect(agent.searchRouteKey.value).toBe(below);
});

test("sources open in a sheet, each with its site", async () => {
  const { says } = await open();
  await says("OPEN_AGENT_SOURCES", { sources: "none" });
  await says("OPEN_AGENT_SOURCES", { sources: [{ url: "https://www.a.example/b", title: "How to" }] });
  await screen.findByText("How to");
  screen.getByText("a.example");
});

test("an answer's rating is sent at once, and its products begin with what was said of them before", async () => {
  const productRatings = [{ __typename: "ProductRating", productId: "p1", rating: "THUMBS_UP" }];
  const said = { __typename: "ProductMessageFeedback", id: "f", agentMessageId: "m", productRatings };
  const agentConversation = { __typename: "Conversation", id: gid, productFeedbacks: [said] };
  const SubmitProductFeedback = jest.fn((_sent: object) => new Error("busy"));
  const { says, requests } = await open(
    { conversationId: "7" },
    { AgentProductFeedback: { agentConversation }, SubmitProductFeedback },
  );
  await waitFor(() => expect(requests.map(({ name }) => name)).toContain("AgentProductFeedback"));
  const answer = { products: [{ id: "p1" }, { id: "p2" }], assistantMessageId: "m" };
  await says("OPEN_PRODUCT_FEEDBACK", answer);
  expect(screen.queryByText("Which of these fit?")).toBeNull();
  await says("OPEN_PRODUCT_FEEDBACK", { ...answer, overallRating: "THUMBS_DOWN" });
  const [, second] = await screen.findAllByRole("button", { name: "This one doesn’t fit" });
  if (second) await fireEvent.press(second);
  await fireEvent.press(screen.getByRole("button", { name: "Send" }));
  await waitFor(() => expect(SubmitProductFeedback).toHaveBeenCalledTimes(3));
  expect(SubmitProductFeedback.mock.lastCall?.[0]).toMatchObject({
    conversationId: "7",
    overallRating: "THUMBS_DOWN",
    productRatings: [
      { productId: "p1", rating: "THUMBS_UP" },
      { productId: "p2", rating: "THUMBS_DOWN" },
    ],
  });
});

test("a page that breaks can be tried again, with a new address", async () => {
  const TovoSessionUrl = jest.fn(() => ({ tovoSessionUrl: `${WEB_SITES.app}/accounts/session/transfer` }));
  const { page } = await open({}, { TovoSessionUrl });
  await act(async () =>
    page().onError({ preventDefault: () => undefined, nativeEvent: { description: "gone" } }),
  );
  await fireEvent.press(await screen.findByRole("button", { name: /try to load/i }));
  await waitFor(() => expect(TovoSessionUrl).toHaveBeenCalledTimes(2));
});

test("a page that couldn't know its user is not opened, and can be tried again", async () => {
  const answers = [new Error("busy"), { tovoSessionUrl: `${WEB_SITES.app}/accounts/session/transfer` }];
  view.mockClear();
  await open({}, { TovoSessionUrl: () => answers.shift() });
  const retry = await screen.findByRole("button", { name: /try to load/i });
  const sources = () => view.mock.calls.map(([{ source }]) => source?.uri).filter(Boolean);
  expect(sources()).toEqual([]);
  await fireEvent.press(retry);
  await waitFor(() => expect(sources().at(-1)).toMatch(/transfer$/));
});

test.each([
  [AGENT_URL, "here"],
  [`${AGENT_URL}/7?from=home`, "here"],
  [`${WEB_SITES.app}/accounts/session/transfer?ticket=1`, "here"],
  [`${WEB_SITES.app}/terms-of-service`, "outside, unexpectedly"],
  ["tovoapp://orders", "app"],
  ["brisko://orders", "outside, unexpectedly"],
  ["about:blank", "nowhere"],
  ["", "nowhere"],
  ["https://payments.example/pay", "here"],
  ["https://pay.lender.example/loan", "outside"],
  ["https://elsewhere.example/frame/thread", "outside, unexpectedly"],
])("the page's way to %j leads %s", (url, opening) => expect(openingOf(url)).toBe(opening));
