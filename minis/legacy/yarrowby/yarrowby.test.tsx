import { PARTNERS } from "@app/minis-platform/partners";
import { act, fireEvent, screen, userEvent, waitFor } from "@testing-library/react-native";
import { type Ref, useImperativeHandle } from "react";
import { View } from "react-native";
import * as webView from "react-native-webview";
import { produceEventBusEvent } from "@/core/eventBus";
import { renderLegacyMini } from "@/testing/renderMini";
import { parseTimeToken } from "./chat/parseTimeToken";
import { formatTime } from "./controls/formatTime";
import { RootComponent } from "./RootComponent";

const rezeGID = "gid://corvane/Reze/7";
const host = "velvet.mycorvane.example";
const player = `${PARTNERS.yarrowby}/sdk/2023-03/reze/${host}`;

/** What the phone knows of the player's page. */
interface Page {
  source: { uri: string };
  onMessage: (event: object) => void;
  onError: (event: object) => void;
}
let page: Page;
/** What the page was asked for. */
let actions: unknown[];

beforeEach(() => {
  jest.useFakeTimers();
  actions = [];
  jest.spyOn(webView, "WebView").mockImplementation((({ ref, ...given }: Page & { ref: Ref<object> }) => {
    page = given;
    useImperativeHandle(ref, () => ({
      injectJavaScript: (script: string) =>
        actions.push(JSON.parse(/^window\.postMessage\((.*), ".*"\);\ntrue;$/s.exec(script)?.[1] ?? "")),
    }));
    return <View testID="player" />;
  }) as never);
});
afterEach(() => jest.useRealTimers());

async function tell(name: string, payload: unknown, url = player) {
  await act(async () => page.onMessage({ nativeEvent: { data: JSON.stringify({ name, payload }), url } }));
}
const pass = (milliseconds: number) => act(async () => jest.advanceTimersByTime(milliseconds));
const press = (name: string) =>
  userEvent.setup({ advanceTimers: jest.advanceTimersByTime }).press(screen.getByLabelText(name));

const product = (id: string) => ({
  __typename: "MarketplaceProduct",
  id,
  title: `Coat ${id}`,
  defaultVariant: { id: `v${id}`, price: { amount: "20", currencyCode: "USD" } },
});
const reze = { __typename: "Reze", id: rezeGID, name: "Velvet", permanentDomain: { host } };

async function open({ network = {}, ...options }: Parameters<typeof renderLegacyMini>[1] = {}) {
  const stage = await renderLegacyMini(<RootComponent />, {
    entryPointParams: { rezeGID },
    network: {
      YarrowbyReze: { reze },
      YarrowbyProducts: ({ productIds }: { productIds?: string[] }) => ({
        reze: { ...reze, productsByIds: productIds?.map((id) => (id === "gone" ? null : product(id))) },
      }),
      ...network,
    },
    actions: { getTovoAppInformation: async () => ({ ok: true, data: { appVersion: "2.1" } }) },
    ...options,
  });
  await waitFor(() => screen.getByTestId("player"));
  return stage;
}
async function openSale() {
  await tell("commerce:saleProducts", {
    saleProducts: ["1", "gone", "2"].map((decodedId) => ({ decodedId })),
  });
  await tell("commerce:discountCode", { discountCode: "WELCOME15" });
  await tell("commerce:saleActiveState", { saleActive: true, featuredProductId: "2", activeSaleId: "s" });
}

test("what the show sells opens with its discount, and the show hears of the order", async () => {
  const { calls } = await open();
  await openSale();
  await waitFor(() => screen.getByRole("button", { name: "Products" }));
  await press("Products");
  await fireEvent.press(await screen.findByText("Coat 2"));
  expect(calls.at(-1)).toEqual({
    action: "navigateToProduct",
    parameters: {
      productId: "2",
      discountCode: "WELCOME15",
      attribution: { sourceName: "yarrowby-mini-app", sourceIdentifier: "s" },
    },
  });
  await act(async () => produceEventBusEvent("order_confirmed", { orderId: "9", brokerId: "7" }));
  await act(async () =>
    produceEventBusEvent("order_confirmed", { orderId: "9", corvaneOrderId: "42", brokerId: "7" }),
  );
  expect(actions).toEqual([
    { action: "commerce:checkoutCompleted", payload: { orderId: "gid://corvane/Order/42" } },
  ]);

  await tell("commerce:saleActiveState", {});
  await tell("commerce:saleProducts", { saleProducts: [] });
  screen.getByRole("button", { name: "Products" });
  await tell("commerce:saleActiveState", { saleActive: false });
  expect(screen.queryByRole("button", { name: "Products" })).toBeNull();
});

test("a lost answer covers the show only until the next one", async () => {
  let isLost = true;
  await open({
    network: {
      YarrowbyProducts: () =>
        isLost ? new Error("offline") : { reze: { ...reze, productsByIds: [product("1")] } },
    },
  });
  await openSale();
  await waitFor(() => screen.getByText("Try closing the page & retrying."));
  await pass(3000);
  screen.getByText("Something went wrong");
  isLost = false;
  await pass(3000);
  await waitFor(() => screen.getByRole("button", { name: "Products" }));
  expect(screen.queryByText("Something went wrong")).toBeNull();
});

test("a comment waits for a name that the show takes, and then for the show", async () => {
  await open();
  await tell("chat:availability", { enabled: true, hidden: true });
  expect(screen.queryByRole("button", { name: "Comment" })).toBeNull();
  await tell("chat:availability", { enabled: true, hidden: false });
  await press("Comment");
  const write = (text: string) =>
    fireEvent.changeText(screen.getByPlaceholderText("Type your comment..."), text);
  await write("Hello");
  await press("Submit message");

  const choose = async (name: string) => {
    await fireEvent.changeText(screen.getByLabelText("Your name in the chat"), name);
    await press("Save");
  };
  await choose("Admin");
  await tell("chat:error", { error: { code: "DisplayNameRejectedError" } });
  screen.getByText(/^This name can’t be used/);
  await choose("Ann");
  await pass(5000);
  screen.getByText(/^That didn’t work/);
  await choose("Anna");
  await tell("chat:displayName", { displayName: "Anna" });
  expect(actions).toMatchObject(
    ["Admin", "Ann", "Anna"].map((username) => ({ action: "chat:setUsername", payload: { username } })),
  );

  actions = [];
  await press("Submit message");
  await write("Is it silk?");
  await press("Submit message");
  expect(actions).toEqual([]);
  await tell("chat:writeReady", { ready: true });
  expect(actions).toEqual(
    ["Hello", "Is it silk?"].map((message) => ({ action: "chat:sendMessage", payload: { message } })),
  );
  await tell("chat:error", { error: { code: "QuotaLimitReachedError" } });
  screen.getByText("You've reached your chat message limit");
  await tell("channel:error", { error: { errorCode: 400 } });
  expect(screen.queryByText("You've reached your chat message limit")).toBeNull();
});

test("a question comes up once, and one vote closes it unless there can be more", async () => {
  await open();
  const ask = (text: string, maxVotesAllowed: number | null) =>
    tell("voting:activeQuestionChange", {
      activeQuestion: { text, maxVotesAllowed, answers: [{ id: "yes", text: "Yes" }] },
    });
  const isOpen = () => screen.queryByLabelText("Yes") !== null;
  await ask("Red?", 1);
  await press("Yes");
  await press("Yes");
  expect(actions).toEqual([{ action: "voting:vote", payload: { answerId: "yes" } }]);
  await pass(2000);
  expect(isOpen()).toBe(false);
  await ask("Red?", 1);
  expect(isOpen()).toBe(false);

  await ask("Blue?", null);
  await press("Yes");
  await press("Yes");
  await pass(2000);
  screen.getByText("2 votes cast");
  await tell("voting:activeQuestionChange", { activeQuestion: null });
  expect(screen.queryByRole("button", { name: "Vote" })).toBeNull();
});

test("only the player has a say, and a page that is gone can be had anew", async () => {
  await open();
  await tell("channel:channelUpdated", { broadcastTitle: "Evening" });
  await tell("channel:channelUpdated", { broadcastTitle: "Elsewhere" }, `${PARTNERS.yarrowby}.evil.example/`);
  screen.getByText("Evening");
  await tell("chat:availability", { enabled: true });
  await tell("chat:displayName", { displayName: "Ann" });
  await tell("chat:writeReady", { ready: true });
  await act(async () => page.onError({ preventDefault() {}, nativeEvent: { description: "offline" } }));
  expect(screen.queryByRole("button", { name: "Comment" })).toBeNull();
  await press("Try again");
  expect(screen.queryByText("Something went wrong")).toBeNull();
  await tell("chat:availability", { enabled: true });
  await press("Comment");
  await fireEvent.changeText(screen.getByPlaceholderText("Type your comment..."), "Hello");
  await press("Submit message");
  screen.getByLabelText("Your name in the chat");

  await act(async () => page.onError({ preventDefault() {}, nativeEvent: { description: "offline" } }));
  await press("Try again");
  await pass(20_000);
  screen.getByText("Something went wrong");
  await tell("channel:channelUpdated", { status: "ended" });
  screen.getByText("Evening has ended");
  await tell("channel:error", { error: { errorCode: 404 } });
  screen.getByText("The Yarrowby channel wasn't found for this reze.");
});

const recorded = { location: "STORE_PAGE", collectionItems: [{ externalId: "b" }] } as const;
test.each([
  ["the pressed recording", { ...recorded, type: "VIDEO_COLLECTION" }, "a", "/vod/a"],
  ["the first recording", { ...recorded, type: "VIDEO_COLLECTION_V2" }, undefined, "/vod/b"],
  ["the live show", { ...recorded, type: "EVENT_CARD_V2" }, "a", ""],
  ["a friend's recording", undefined, "a", "/vod/a"],
  ["a friend's live show", undefined, undefined, ""],
] as const)("plays %s", async (_, entryPoint, externalID, path) => {
  await open({ entryPoint, entryPointParams: { rezeGID, externalID } });
  expect(page.source.uri).toBe(player + path);
});

test.each([
  [0, "0:00"],
  [65.9, "1:05"],
  [3599, "59:59"],
  [3725, "1:02:05"],
])("%d seconds read %s", (seconds, text) => expect(formatTime(seconds)).toBe(text));

test("a time token keeps its millisecond", () => {
  expect(parseTimeToken("16000000000019999").getTime()).toBe(1_600_000_000_001);
});
