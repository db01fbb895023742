import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { ToastContainer } from "@/app/toasts/ToastContainer";
import { focusedRoutes } from "@/core/currentPage/currentStack";
import { observeEventBus } from "@/core/eventBus";
import { sharedSlot } from "@/core/state/sharedState";
import { urlNavigationFunction } from "@/navigation/links/openUrl";
import { buildApolloClient } from "@/network/client/buildApolloClient";
import { recentReports } from "@/platform/crashReporter/index.web";
import * as phone from "@/platform/notifications";
import { receive } from "@/platform/notifications/index.web";
import { type Answers, fakeNetwork } from "@/testing/fakeNetwork";
import { renderNavigation } from "@/testing/renderNavigation";
import { handleInitialAuthenticationResponse } from "./handleInitialAuthenticationResponse";
import { useConfigureFirebasePushNotifications } from "./useConfigureFirebasePushNotifications";

/**
 * The hook needs a component to live in, and the container makes the toasts it raises visible to
 * the tests.
 */
function Pushes() {
  useConfigureFirebasePushNotifications();
  return <ToastContainer />;
}

/**
 * Stands in for following a link, so that tests can read the request without leaving the app.
 */
const openUrl = jest.fn(async () => undefined);
let app: Awaited<ReturnType<typeof renderNavigation>>;
async function start(network?: Answers) {
  // Toasts are kept outside the rendered tree, so one left by an earlier test would otherwise show
  // up in this one.
  sharedSlot("toastDescription", null).value = null;
  app = await renderNavigation(<Pushes />, { network });
  // The mock is shared by all tests here, and calls from an earlier one would upset those that
  // expect none.
  openUrl.mockClear();
  urlNavigationFunction.navigate = openUrl;
}

type Data = Record<string, string>;
/**
 * Arrives while the app is open. Title and body are the same for every push, which is why a toast
 * can be found by "Back in M".
 */
const comesIn = (data: Data) => act(async () => receive({ data, title: "Linen shirt", body: "Back in M" }));
/**
 * Stands for a press on the push itself or, with `action`, on one of its buttons.
 */
const isOpened = (data: Data, action?: string) => act(async () => receive({ data, action, isOpened: true }));
const go = (name: "Orders" | "Product.Details", params?: object) =>
  act(async () => app.navigation.navigate(name, params));
/**
 * Outermost first, so the last one is the screen the user sees.
 */
const routes = () => focusedRoutes(app.navigation.getState());
/** The root's route, the tab, and all that lies in it. */
const path = () =>
  routes()
    .slice(0, 2)
    .map(({ name, state }, level) =>
      level === 1 ? [name, ...(state?.routes ?? []).map((route) => route.name)].join(" > ") : name,
    )
    .join(" > ");

/**
 * Has no `push_type`, yet alone it is enough to count as a push about an order.
 */
const order = { order_id: "7" };
const referral = { pageType: "push_notification", pageValue: "p" };

// The expected path lists the whole stack of the tab, not just the top screen. It thus also proves
// what lies beneath: carbon details have their order below them. Rows without params check the
// path alone.
test.each<[case_: string, data: Data, path: string, params?: object]>([
  [
    "an order",
    { ...order, push_type: "OrderShipped", push_id: "p" },
    "App > Home > Home.Index > OrderManagement",
    {
      orderId: "7",
      navigationSource: { type: "notification", notificationType: "OrderShipped", notificationId: "p" },
    },
  ],
  [
    "what only a newer app knows of an order",
    { ...order, push_type: "OrderLost" },
    "App > Home > Home.Index > OrderManagement",
  ],
  [
    "a package of an order",
    { ...order, delivery_id: "3", push_id: "p" },
    "App > Home > Home.Index > OrderManagement",
    { orderId: "7", referral },
  ],
  [
    "a package alone",
    { delivery_id: "3", push_id: "p" },
    "App > Home > Home.Index > Delivery",
    { deliveryId: "3", referral },
  ],
  [
    "an offset delivery",
    { ...order, push_type: "CarbonOffset" },
    "App > Home > Home.Index > OrderManagement > CarbonDetails",
  ],
  [
    "instalments of an order",
    { ...order, section: "installments_payment_due" },
    "App > Home > Home.Index > OrderManagement > InstallmentDetails",
    { orderId: "7", showFooter: true },
  ],
  [
    "instalments alone",
    { pay_order_id: "9", section: "installments_payment_due" },
    "App > Home > Home.Index > InstallmentDetails",
    { payOrderId: "9", showFooter: true },
  ],
  ["cash", { push_type: "TovoCashEarned" }, "App > Orders > Orders.Index > TovoCash.Activity"],
  [
    "a purchase that waits for a phone number",
    { push_type: "EscrowVerificationRequired" },
    "App > Account > Account.Home",
  ],
  [
    "a product",
    {
      push_type: "PriceDrop",
      product_id: "5",
      variant_id: "6",
      reze_has_native_product_pages_enabled: "true",
    },
    "App > Orders > Orders.Index > Product.Details",
    { productId: "5", variantId: "6", referralPageType: "push_notification" },
  ],
  [
    "a purchase to approve",
    { push_type: "Authentication", auth_code: "t", reze_name: "Boots" },
    "AuthenticatePay",
    { token: "t", orderPayload: { rezeName: "Boots" } },
  ],
])("a push about %s opens it", async (_case, data, expected, params = {}) => {
  await start();
  // Starting from another tab than the first shows that the push itself switches to Home where the
  // path says so, and that products and cash open on the tab the user is in.
  await go("Orders");
  await isOpened(data);
  await waitFor(() => expect(path()).toBe(expected));
  // Only the named params are compared. A route without any has undefined here, which
  // `toMatchObject` would reject, hence the empty object.
  expect(routes().at(-1)?.params ?? {}).toMatchObject(params);
});

test("details open over their order when that is open already", async () => {
  await start();
  await isOpened({ ...order, push_type: "OrderShipped" });
  await isOpened({ ...order, push_type: "CarbonOffset" });
  // A second order screen would show as "OrderManagement > OrderManagement" in the path.
  await waitFor(() => expect(path()).toBe("App > Home > Home.Index > OrderManagement > CarbonDetails"));
});

test("a package that its push doesn’t name is reported", async () => {
  await start();
  // The empty id is still defined, so the push counts as a delivery but gives nothing to open.
  await isOpened({ delivery_id: "", push_id: "p" });
  expect(path()).toBe("App > Home > Home.Index");
  expect(recentReports.at(-1)).toMatchObject({
    error: { message: "No order ID and no delivery ID in delivery notification" },
    metadata: { notification: { push_id: "p" } },
  });
});

// The button's name is a word and becomes a number: "four" gives 4. A press on the push itself has
// no action, so there is no rating.
test.each([
  ["four", 4],
  [undefined, undefined],
])("a review begins with the stars that were pressed on the push: %s", async (action, rating) => {
  await start();
  await isOpened({ ...order, push_type: "ProductReviewCollect", line_item_id: "2" }, action);
  await waitFor(() => expect(routes().at(-1)?.name).toBe("ReviewLineItem"));
  expect(routes().at(-1)?.params).toMatchObject({ orderId: "7", lineItemId: "2", rating });
});

test.each([
  ["Deeplink", { deeplink_path: "store/5" }, { url: "brisko://store/5", fromDeeplink: true }],
  ["AbandonedCart", {}, { url: "tovoapp://bag", fromDeeplink: true }],
])("the push %s follows its link, once it is opened", async (push_type, data, request) => {
  await start();
  await comesIn({ ...data, push_type });
  // Must be checked between the two pushes, as the mock would no longer tell which of them called
  // it.
  expect(openUrl).not.toHaveBeenCalled();
  await isOpened({ ...data, push_type });
  expect(openUrl).toHaveBeenCalledWith(request);
});

// The payload names the order by whichever id the push has. Where it is undefined, the event is
// sent without one.
test.each<[event: Parameters<typeof observeEventBus>[0][number], data: Data, payload: object | undefined]>([
  ["order_notification_received", { ...order, push_type: "OrderAdded" }, { orderId: "7" }],
  ["tracker_notification_received", { delivery_id: "3" }, undefined],
  [
    "installments_order_notification_received",
    { pay_order_id: "9", section: "installments_order_added" },
    { payOrderId: "9" },
  ],
  ["push_notification_received", { push_type: "Unknown" }, undefined],
])("while the app is open, %s tells it, and the user stays where they are", async (event, data, payload) => {
  await start();
  // Away from Home, an order that opened by mistake would change the path.
  await go("Orders");
  const heard = jest.fn();
  const stop = observeEventBus([event], heard);
  await comesIn(data);
  // Ends the listening before the checks, so nothing later reaches this listener.
  stop();
  expect(heard).toHaveBeenCalledWith(payload, event);
  expect(path()).toBe("App > Orders > Orders.Index");
});

test("good news of a product waits for a press while the app is open", async () => {
  await start();
  await comesIn({
    push_type: "BackInStock",
    product_id: "5",
    variant_id: "6",
    reze_has_native_product_pages_enabled: "true",
  });
  // The toast shows the push's own body. Until it is pressed, the path must stay as it was.
  await screen.findByText("Back in M");
  expect(path()).toBe("App > Home > Home.Index");
  await fireEvent.press(screen.getByText("View"));
  expect(path()).toBe("App > Home > Home.Index > Product.Details");
});

// Counts come as text, and "0" is truthy in JavaScript, so a plain check for a value would
// announce orders that weren't found.
test.each([
  ["2", "We found your orders"],
  ["0", "No orders found"],
])("a search that found %s orders says so", async (order_count, text) => {
  await start();
  await comesIn({ push_type: "SearchingOrders", order_count });
  await screen.findByText(text);
});

test("a drop shows itself, except on its own page, which hears that it lets the user in", async () => {
  await start();
  // There is no `foreground_title`, so the toast falls back to the app's own text, while its
  // button takes the label from the push.
  const drop = { product_id: "5", deeplink_path: "products/5", foreground_cta: "Have a look" };
  await comesIn({ ...drop, push_type: "ProductDropLive" });
  await screen.findByText("The drop is live");
  await fireEvent.press(screen.getByText("Have a look"));
  await waitFor(() => expect(openUrl).toHaveBeenCalledWith({ url: "brisko://products/5" }));
  // The first toast has to be gone, or the check at the end would find its button and fail.
  await waitFor(() => expect(screen.queryByText("The drop is live")).toBeNull());

  // The page has the long id and the push the bare "5"; both must be recognised as the same
  // product.
  await go("Product.Details", { productId: "gid://corvane/Product/5" });
  const heard = jest.fn();
  const stop = observeEventBus(["product_drop_access_granted"], heard);
  await comesIn({ ...drop, push_type: "ProductDropLive" });
  // On its own page a live drop sends no such event; the granted access that follows does, exactly
  // once.
  expect(heard).not.toHaveBeenCalled();
  await comesIn({ ...drop, push_type: "ProductDropAccessGranted" });
  stop();
  expect(heard).toHaveBeenCalledTimes(1);
  expect(screen.queryByText("Have a look")).toBeNull();
});

test("before there are tabs pushes wait, and of those opened the last one counts", async () => {
  await start();
  // Replaces the whole navigation state by a screen without tabs. The cast gets past the types,
  // which don't allow this short form.
  await act(async () =>
    app.navigation.reset({ index: 0, routes: [{ name: "PayVerificationFullScreen" }] } as never),
  );
  // Of these two only the order may open later. The search comes in while the app is open and is
  // kept beside them, not instead of them.
  await isOpened({ delivery_id: "3" });
  await isOpened(order);
  await comesIn({ push_type: "SearchingOrders", order_count: "2" });
  expect(path()).toBe("PayVerificationFullScreen");
  expect(screen.queryByText("We found your orders")).toBeNull();

  await act(async () => app.navigation.reset({ index: 0, routes: [{ name: "App" }] } as never));
  // The path has no Delivery in it, which proves that the earlier push was dropped and not merely
  // covered.
  await waitFor(() => expect(path()).toBe("App > Home > Home.Index > OrderManagement"));
  await screen.findByText("We found your orders");
});

const answer = { push_type: "Authentication", auth_code: "t", analytics_trace_id: "trace" };
/**
 * Reads `app` when called, so it counts only what was sent since the latest `start`.
 */
const answers = () => app.requests.filter(({ name }) => name === "PayAuthenticationRespond");

test("a purchase is answered by the push's buttons, and the user hears when that failed", async () => {
  jest.spyOn(console, "warn").mockImplementation();
  // The first answer is accepted. The refusal is set up only before the second press, so each
  // press meets its own answer.
  const respond = jest.fn().mockReturnValueOnce({ payAuthenticationRespond: { userErrors: [] } });
  await start({ PayAuthenticationRespond: respond });
  await isOpened(answer, "confirm");
  // The button's action goes to the server unchanged, as the status.
  expect(answers()[0]?.sent).toEqual({ token: "t", status: "confirm", analyticsTraceId: "trace" });
  expect(screen.queryByTestId("Toast")).toBeNull();

  respond.mockReturnValue({ payAuthenticationRespond: { userErrors: [{ message: "Too late" }] } });
  await isOpened(answer, "deny");
  await screen.findByText("Something went wrong. Please try again.");
});

// The number is how many answers are sent before anything is rendered, and the path is where the
// app ends up afterwards.
test.each([
  ["an answer to a purchase is sent at once, and only once", answer, "confirm", 1, "App > Home > Home.Index"],
  ["any other push waits for the app", order, undefined, 0, "App > Home > Home.Index > OrderManagement"],
])("of the push that starts an iPhone’s app: %s", async (_case, data, action, times, expected) => {
  // Gives the push a single time, as the phone does. The second row therefore works only if the
  // early handler keeps the push for the hook.
  jest
    .spyOn(phone, "getLaunchNotification")
    .mockResolvedValueOnce({ data: data as Data, title: "", body: "", action });
  const network = { PayAuthenticationRespond: { payAuthenticationRespond: { userErrors: [] } } };
  // A network of its own for the time before the app, so that early requests are counted apart
  // from those after `start`.
  const early = fakeNetwork(network);
  await handleInitialAuthenticationResponse(buildApolloClient());
  expect(early.filter(({ name }) => name === "PayAuthenticationRespond")).toHaveLength(times);
  await start(network);
  await waitFor(() => expect(path()).toBe(expected));
  // The answer was taken by the early handler, so the app finds nothing left to send again.
  expect(answers()).toHaveLength(0);
});
