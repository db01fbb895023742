import { act, screen, waitFor } from "@testing-library/react-native";
import { analyticsReporter } from "@/analytics/quillet/pipeline/reporter";
import { ToastContainer } from "@/app/toasts/ToastContainer";
import { PageType } from "@/core/currentPage/pageType";
import { observeEventBus } from "@/core/eventBus";
import { keepLinkedBuyerToken, takeLinkedBuyerToken } from "@/core/linkedBuyerToken";
import { sharedSlot } from "@/core/state/sharedState";
import { clipboard } from "@/platform/clipboard";
import { keyValueStore } from "@/platform/keyValueStore";
import type { Answers } from "@/testing/fakeNetwork";
import { renderApp } from "@/testing/renderApp";
import { useBuyerToken } from "./useBuyerToken";
import { useBuyerTokenFromLink } from "./useBuyerTokenFromLink";
import { useCreateBuyerToken } from "./useCreateBuyerToken";
import { useDeferredOSPToken } from "./useDeferredOSPToken";
import { useLastOrder } from "./useLastOrder";
import { useSetAttributionFromClipboard } from "./useSetAttributionFromClipboard";

let copied = "";
Object.assign(clipboard, {
  hasText: async () => copied !== "",
  getText: async () => copied,
  setText: async (text: string) => {
    copied = text;
  },
});
const reported = jest.spyOn(analyticsReporter, "reportEvent");
const reports = (type: string) =>
  reported.mock.calls.map(([event]) => event as { [field: string]: unknown }).filter((e) => e.type === type);

let buyerToken: ReturnType<typeof useBuyerToken> &
  ReturnType<typeof useDeferredOSPToken> &
  ReturnType<typeof useCreateBuyerToken> &
  ReturnType<typeof useLastOrder> & { attribute: ReturnType<typeof useSetAttributionFromClipboard> };
function Tabs() {
  useBuyerTokenFromLink();
  buyerToken = {
    ...useBuyerToken(),
    ...useCreateBuyerToken(),
    ...useDeferredOSPToken({ pageType: PageType.HomeTab }),
    ...useLastOrder(true),
    attribute: useSetAttributionFromClipboard(),
  };
  return <ToastContainer />;
}

const SHORT = `AS-${"x".repeat(18)}`;
const LONG = `A-${"x".repeat(99)}`;
const brought = {
  corvaneBuyerTokenProcessor: {
    userId: "7",
    order: { id: "55", checkoutEmail: "ada@mail.example", reze: { name: "Nordlin", visualTheme: null } },
    userErrors: [],
  },
};
const refused = {
  corvaneBuyerTokenProcessor: { userId: null, order: null, userErrors: [{ message: "Taken", field: null }] },
};
const lost = () => Promise.reject(new TypeError("Network request failed"));

async function start(answer: unknown = brought, answers: Answers = {}) {
  const { requests, unmount } = await renderApp(<Tabs />, {
    network: {
      OrderByToken: answer,
      UserSetAttribution: { userSetAttribution: { userErrors: [] } },
      ...answers,
    },
  });
  const sent = (operation: string) =>
    requests.filter(({ name }) => name === operation).map((one) => one.sent);
  return { sent, unmount, attributions: () => sent("UserSetAttribution").map(({ input }) => input) };
}

beforeEach(async () => {
  copied = "";
  reported.mockClear();
  sharedSlot("toastDescription", null).value = null;
  await keyValueStore.removeItem("shouldDeferOSPToken");
});

test.each([
  ["a short one", SHORT, true, []],
  ["a long one", LONG, true, []],
  ["a short one that lacks a character", SHORT.slice(0, -1), false, []],
  ["a long one that lacks a character", LONG.slice(0, -1), false, []],
  ["a part of a short one", "AS-123", false, ["osp_attribution_token_too_short_as"]],
  ["a part of a long one", "A-123", false, ["osp_attribution_token_too_short_a"]],
  ["anything else", `B-${LONG}`, false, []],
])("a buyer token is told by its beginning and length: %s", async (_case, text, isToken, told) => {
  await start();
  copied = text;
  expect(buyerToken.validateBuyerToken(text)).toBe(isToken ? text : undefined);
  expect(copied).toBe(isToken ? "" : text);
  expect(reports("interaction").map(({ interactionType }) => interactionType)).toEqual(told);
});

const organic = { medium: "organic", attributionSource: "FALLBACK" };
const byToken = { medium: "osp", buyerTokenProcessed: true };
test.each([
  [
    "a short token",
    SHORT,
    "",
    { ...byToken, buyerToken: SHORT, attributionSource: "CLIPBOARD_SHORT_TOKEN" },
    "SHORT_TOKEN",
  ],
  [
    "a long token",
    LONG,
    "",
    { ...byToken, buyerToken: LONG, attributionSource: "CLIPBOARD_LONG_TOKEN" },
    "LONG_TOKEN",
  ],
  ["another text", "Milk, eggs", "Milk, eggs", organic, "UNKNOWN"],
])(
  "a look at the clipboard that was put off finds %s, once",
  async (_case, text, left, attribution, state) => {
    const { attributions } = await start();
    copied = text;
    await buyerToken.deferOSPToken("passkey");
    await act(() => Promise.all([buyerToken.readDeferredOSPToken(), buyerToken.readDeferredOSPToken()]));
    await buyerToken.readDeferredOSPToken();
    expect(copied).toBe(left);
    expect(attributions()).toEqual([attribution]);
    expect(reports("clipboard_state").map(({ clipboardState }) => clipboardState)).toEqual([state]);
  },
);

test.each([
  ["without an answer, and the next start finds it again", lost, "", SHORT, 2],
  ["without an answer, unless something else was copied", lost, "Milk, eggs", "Milk, eggs", 1],
  ["but not when the server refuses it", refused, "", "", 1],
])("a token goes back to the clipboard %s", async (_case, answer, copiedMeanwhile, left, times) => {
  const { sent } = await start(async () => {
    copied ||= copiedMeanwhile;
    return typeof answer === "function" ? answer() : answer;
  });
  copied = SHORT;
  await buyerToken.deferOSPToken("passkey");
  await act(() => buyerToken.readDeferredOSPToken());
  expect(copied).toBe(left);
  await act(() => buyerToken.readDeferredOSPToken());
  expect(sent("OrderByToken")).toHaveLength(times);
});

test("a link's token that came during the onboarding brings its order once the tabs are there", async () => {
  const processed = jest.fn();
  const stop = observeEventBus(["buyer_token_processed"], processed);
  const token = sharedSlot("shortBuyerToken", undefined);
  token.value = SHORT;
  const { sent } = await start();
  await screen.findByText("Getting your order…");
  await screen.findByText("Your order from Nordlin is here");
  expect(sent("OrderByToken")).toEqual([{ token: SHORT }]);
  expect(processed.mock.lastCall?.[0]).toEqual({ orderId: "55" });
  expect(token.value).toBeUndefined();
  stop();
});

test("a link's token outlives the run that couldn't reach the server", async () => {
  const link = sharedSlot("shortBuyerToken", undefined);
  keepLinkedBuyerToken(SHORT);
  // The app is closed: only the store knows of it.
  link.value = undefined;
  const offline = await start(lost);
  await waitFor(() => expect(offline.sent("OrderByToken")).toEqual([{ token: SHORT }]));
  await offline.unmount();
  const { sent } = await start();
  await waitFor(() => expect(sent("OrderByToken")).toEqual([{ token: SHORT }]));
  expect(await takeLinkedBuyerToken()).toBeUndefined();
});

test("an onboarding step learns of the order, or goes on without it", async () => {
  let answer: unknown = brought;
  const { attributions } = await start(() => answer);
  const began = Date.now();
  const informed = { shouldShowInform: true, informDelay: 300 };
  expect(await buyerToken.attribute({ buyerToken: `${LONG},visit,more`, ...informed })).toMatchObject({
    orderId: "55",
    email: "ada@mail.example",
  });
  expect(Date.now() - began).toBeGreaterThanOrEqual(295);
  expect(sharedSlot("buyerTokenOrderId", undefined).value).toBe("55");
  expect(reports("onboarding")).toMatchObject([
    { sessionToken: "visit", sessionTokenSource: "order_status_page" },
  ]);

  answer = refused;
  expect(await buyerToken.attribute({ buyerToken: LONG })).toEqual({});
  await waitFor(() => expect(attributions().at(-1)).toEqual(organic));
});

test("the last order is asked for until the buyer's address is known, three times at most", async () => {
  const order = { reze: { name: "Nordlin" }, billingAddress: null, lineItems: null };
  const user = (email: string | null) => ({
    currentUser: { userStatus: { email }, accounts: [{ __typename: "OSPAccount", id: "1", primary: true }] },
    filteredOrders: { nodes: [] },
    filteredTrackers: { nodes: [{ id: "9", order }] },
  });
  const { sent } = await start(brought, { UserWithLastOrder: user(null) });
  expect(await buyerToken.getLastOrder()).toMatchObject({
    rezeName: "Nordlin",
    isOrderFound: true,
    isPrimaryAccountUnverified: true,
  });
  expect(sent("UserWithLastOrder")).toHaveLength(3);
});
