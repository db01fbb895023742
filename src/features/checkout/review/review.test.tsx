import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { WebView } from "react-native-webview";
import { analyticsReporter } from "@/analytics/quillet/pipeline/reporter";
import { focusedRoutes } from "@/core/currentPage/currentStack";
import { observeEventBus } from "@/core/eventBus";
import type { EventId } from "@/core/eventBusEvents";
import { renderNavigation } from "@/testing/renderNavigation";
import { createSource } from "./createSource";

const view = jest.mocked(WebView as unknown as (props: Record<string, unknown>) => null);
const isCheckoutTrack = ({ type }: { type: string }) => type === "checkout_track";
const order = { __typename: "Order", id: "o", corvaneOrderId: "70" };
const noOrder = { __typename: "PollingInfo", waitMillis: 1, shouldRetry: false };
const later = [null, null, order];
const heard: [EventId, unknown][] = [];
let stop: () => void;

beforeEach(() => {
  heard.length = 0;
  stop = observeEventBus(
    ["order_confirmed", "checkout_exited", "buy_now_checkout_abandoned"],
    (payload, id) => heard.push([id, payload]),
  );
});
afterEach(() => stop());

async function pay({ cartId = "c" as string | null, network = {}, isUnknownPage = false } = {}) {
  const { navigation } = await renderNavigation(undefined, { network });
  const checkout = { __typename: "Checkout", id: "k", url: "https://pay.test/k/tovopay", cartId };
  const products = [{ productId: 5, productVariantId: 51, quantity: 1 }];
  const sale = { brokerId: "7", rezeName: "Boots & Co", corvaneId: "77", products };
  const params = { ...sale, referrer: "buy_now", checkout, isUnknownPage };
  await act(async () => navigation.push("Checkout", { screen: "ReviewAndPay", params }));
  await waitFor(() => expect(view).toHaveBeenCalled());
  const page = () => view.mock.lastCall?.[0] as { onMessage?: (event: object) => void } | undefined;
  const says = (message: object) =>
    act(async () =>
      page()?.onMessage?.({ nativeEvent: { data: JSON.stringify(message), url: "https://pay.test" } }),
    );
  return { says, path: () => focusedRoutes(navigation.getState()).map(({ name }) => name) };
}

test.each([
  ["is found by its cart", "c", { CartOrder: () => ({ cartOrder: order }) }, "o", "OrderConfirmation"],
  [
    "has no cart, and takes a moment",
    null,
    { PaidOrder: () => ({ orderByCorvaneOrderId: later.shift() }) },
    "o",
    "OrderConfirmation",
  ],
  [
    "can't be found",
    "c",
    { CartOrder: () => ({ cartOrder: noOrder }), CheckoutReceipt: () => ({ checkoutReceipt: noOrder }) },
    "",
    "OrderConfirmationFallback",
  ],
])(
  "a paid order that %s is announced once, and confirmed",
  async (_case, cartId, network, orderId, shown) => {
    const reported = jest.spyOn(analyticsReporter, "reportEvent").mockClear();
    const { says, path } = await pay({ cartId, network });
    await says({ type: "3ds_completed", checkout_completed: true });
    await says({ checkout_completed: true, corvane_order_id: "70" });
    await says({ checkout_completed: true, corvane_order_id: "70" });
    await waitFor(() => expect(path()).toEqual(["App", "Orders", shown]));
    const announced = { orderId, corvaneOrderId: "70", brokerId: "7" };
    expect(heard).toEqual([["order_confirmed", expect.objectContaining(announced)]]);
    const completed = reported.mock.calls.map(([event]) => event).filter(isCheckoutTrack);
    expect(completed).toMatchObject(orderId ? [{ rezeId: 77, productIds: ["5"] }] : []);
  },
);

test.each([
  ["at once", order],
  ["when its confirmation gives it up", noOrder],
])("a paid order tells %s which offer of the store it may have used up", async (_case, cartOrder) => {
  const discount = { __typename: "OfferedDiscount", code: "THANKS" };
  const offers = [{ __typename: "DiscountOffer", id: "d", discount }];
  const { says } = await pay({
    network: {
      CartOrder: { cartOrder },
      CheckoutReceipt: { checkoutReceipt: noOrder },
      RezeOffers: { reze: { __typename: "Reze", id: "7", offers } },
    },
  });
  await says({ checkout_completed: true });
  await waitFor(() => expect(heard[0]?.[1]).toMatchObject({ discountCode: "THANKS" }));
});

test("a page that anybody may have named shows whose it is", async () => {
  await pay({ isUnknownPage: true });
  await screen.findByText("pay.test");
  const tell = (step: "onLoadStart" | "onLoad", url: string) =>
    act(async () => {
      const page = view.mock.lastCall?.[0] as Record<string, (event?: object) => void>;
      page[step]?.();
      page.onNavigationStateChange?.({ url });
    });
  await tell("onLoadStart", "https://bank.test/an-answer-without-a-page");
  expect(screen.queryByText("bank.test")).toBeNull();
  await tell("onLoad", "https://evil.test");
  await screen.findByText("evil.test");
});

test("who leaves while the payment runs is asked first", async () => {
  const { says, path } = await pay();
  await says({ checkout_in_progress: true });
  await act(async () => fireEvent.press(screen.getByLabelText("Close")));
  expect(path()).toEqual(["Checkout", "ReviewAndPay"]);
  await act(async () => fireEvent.press(screen.getByText("Leave")));
  await waitFor(() => expect(path()[0]).toBe("App"));
  expect(heard.map(([id]) => id)).toEqual(["checkout_exited", "buy_now_checkout_abandoned"]);
});

test.each([
  [{}, undefined],
  [{ url: "https://pay.test/a" }, { uri: "https://pay.test/a" }],
  [{ url: "https://pay.test/a", payJsonParams: "[1]" }, undefined],
  [
    { url: "https://pay.test/a", payJsonParams: '{"the name":"a & b","transaction_params":"{\\"id\\":1}"}' },
    {
      uri: "https://pay.test/a",
      method: "POST",
      body: `the name=a%20%26%20b&transaction_params=${encodeURIComponent('{"id":1,"locale":"en-US"}')}`,
    },
  ],
])("a checkout's page is asked for: %j", (target, request) => {
  expect(createSource({ url: undefined, ...target })).toEqual(request);
});
