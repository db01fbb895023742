import { OrderDeliveryStatus } from "@app/schema";
import type { NavigationState } from "@react-navigation/native";
import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { subDays } from "date-fns/subDays";
import { analyticsReporter } from "@/analytics/quillet/pipeline/reporter";
import { focusedRoutes } from "@/core/currentPage/currentStack";
import { PageType } from "@/core/currentPage/pageType";
import { produceEventBusEvent } from "@/core/eventBus";
import { sleep } from "@/core/lib/sleep";
import { setPersistedState } from "@/core/storage/persistedState";
import { cache } from "@/network/cache/cache";
import { keyValueStore } from "@/platform/keyValueStore";
import { decide } from "@/platform/notifications/index.web";
import { Text } from "@/shared/components/text/Text";
import { renderApp } from "@/testing/renderApp";
import { renderNavigation } from "@/testing/renderNavigation";
import { NotificationWinbackBanner } from "./NotificationWinbackBanner";
import type { OrderManagementDeferredQuery, OrderManagementQuery } from "./orderPage.generated";
import { useDismissedNotificationWinback } from "./useDismissedNotificationWinback";
import { withDeferred } from "./useOrderManagement";
import { useOrderManagementConfetti } from "./useOrderManagementConfetti";

async function openOrder(params: object) {
  const { navigation } = await renderNavigation(null, { network: { OrderManagement: { order: null } } });
  const target = { screen: "OrderManagement", params: { orderId: "1", ...params } };
  await act(async () => navigation.navigate("Orders", target));
  return () => focusedRoutes(navigation.getState() as NavigationState).at(-1)?.name;
}

test("the page of an order that isn't there leaves for the user's mailboxes", async () => {
  const here = await openOrder({});
  await screen.findByText("We couldn’t find that order");
  await fireEvent.press(screen.getByText("OK"));
  expect(here()).toBe("ProgressiveOnboarding.AutoImportOrdersProfile");
});

test("an order that may be on its way into the app is waited for", async () => {
  const here = await openOrder({ ignoreOrderNotFound: true });
  await screen.findByText("This order isn’t here");
  expect(here()).toBe("OrderManagement");
});

test.each([
  ["elsewhere", () => produceEventBusEvent("order_management_refetch", { orderId: "1" })],
  ["in a mini", () => produceEventBusEvent("mini_app_closed")],
  ["on its way", () => produceEventBusEvent("order_notification_received", { orderId: "1" })],
  [
    "on its package’s screen",
    () => cache.modify({ id: "Delivery:8", fields: { deliveredAt: () => "2026-01-05T10:00:00Z" } }),
  ],
])("an order that is changed %s while its page is open is asked for anew", async (_where, tell) => {
  const parcel = { __typename: "Delivery", id: "8", deliveredAt: null };
  let order: object | null = {
    __typename: "Order",
    id: "1",
    orderNumber: "#7",
    displayStatus: "paid",
    deliveries: { __typename: "DeliveryConnection", nodes: [parcel] },
  };
  const { navigation } = await renderNavigation(null, { network: { OrderManagement: () => ({ order }) } });
  const target = { screen: "OrderManagement", params: { orderId: "1" } };
  await act(async () => navigation.navigate("Orders", target));
  await screen.findByText("Order #7 · Ordered");
  order = null;
  await act(async () => tell());
  await screen.findByText("This order isn’t here");
});

test("sections that came later stay while the order is asked for anew, and come anew after it", async () => {
  const id = "late?variant=view_receipt";
  const put = { __typename: "PlaceholderSection", id: "p", deferredSectionId: id };
  const orderWith = (node: object) => ({
    order: { __typename: "Order", id: "1", orderManagementFeed: { __typename: "Feed", nodes: [node] } },
  });
  let label = "Receipt";
  let answer = () => {};
  const { navigation, requests } = await renderNavigation(null, {
    network: {
      OrderManagement: () =>
        label === "Receipt"
          ? orderWith(put)
          : new Promise((resolve) => {
              answer = () => resolve(orderWith(put));
            }),
      OrderManagementDeferred: () => orderWith({ __typename: "ActionSection", id, label, url: "/" }),
    },
  });
  const target = { screen: "OrderManagement", params: { orderId: "1" } };
  await act(async () => navigation.navigate("Orders", target));
  await screen.findByText("Receipt");
  label = "Corrected receipt";
  const before = requests.length;
  await act(async () => produceEventBusEvent("order_management_refetch", { orderId: "1" }));
  await waitFor(() => expect(requests.length).toBeGreaterThan(before));
  screen.getByText("Receipt");
  await act(async () => answer());
  await screen.findByText("Corrected receipt");
});

test("the page shows the products, stores and categories that the server recommends there", async () => {
  const layout = { __typename: "ShoppingFeedSectionGridLayout", kind: "GRID" };
  const price = { __typename: "MoneyV2", amount: "42.00", currencyCode: "USD" };
  const teapot = { __typename: "DiscoveryProduct", id: "5", title: "Teapot", price, originalPrice: price };
  const nodes = [
    { __typename: "ShoppingFeedProductsSection", id: "a", layout, products: { nodes: [teapot] } },
    {
      __typename: "ShoppingFeedShopsSection",
      id: "b",
      layout,
      shops: { nodes: [{ __typename: "Reze", id: "7", name: "Saltgrass Row" }] },
    },
    {
      __typename: "ShoppingFeedProductCategoriesSection",
      id: "c",
      categories: { nodes: [{ __typename: "ProductCategory", categoryGid: "1", name: "Shoes" }] },
    },
  ];
  const order = { __typename: "Order", id: "1", orderManagementFeed: { __typename: "Feed", nodes } };
  const { navigation } = await renderNavigation(null, { network: { OrderManagement: { order } } });
  const target = { screen: "OrderManagement", params: { orderId: "1" } };
  await act(async () => navigation.navigate("Orders", target));
  for (const text of ["Teapot", "Saltgrass Row", "Shoes"]) await screen.findByText(text);
});

const feed = <Query,>(...nodes: object[]) =>
  ({ order: { orderManagementFeed: { nodes } } }) as unknown as Query;
const later = (id: string) => ({ __typename: "PlaceholderSection", id: `p${id}`, deferredSectionId: id });

test.each([
  ["come into their places, and what nothing came for goes", [{ id: "z" }, { id: "2" }], ["a", "2", "b"]],
  ["are waited for", [], ["a", "p1", "p2", "b"]],
])("sections that were put off %s", (_, late, shown) => {
  const main = feed<OrderManagementQuery>({ id: "a" }, later("1"), later("2"), { id: "b" });
  const merged = withDeferred(main, feed<OrderManagementDeferredQuery>(...late));
  expect(merged?.order?.orderManagementFeed?.nodes.map(({ id }) => id)).toEqual(shown);
});

function Celebration({ days }: { days: number }) {
  const deliveredAt = subDays(new Date(), days).toISOString();
  const order = { id: "1", deliveryStatus: "delivered", deliveries: { nodes: [{ id: "2", deliveredAt }] } };
  const { shouldShowConfetti } = useOrderManagementConfetti(
    order as unknown as OrderManagementQuery["order"],
  );
  return <Text>{shouldShowConfetti ? "Hurray" : "Quiet"}</Text>;
}

test("a way to reach the merchant is reported with the page view that shows it", async () => {
  const contact = { __typename: "BrokerContact", id: "4", method: "email", methodTarget: "hello@shop.test" };
  const reze = { __typename: "Reze", id: "7", name: "Saltgrass Row", contacts: [contact] };
  const bought = { __typename: "Order", id: "1", reze };
  const id = "Order/1/order_contact_reze?variant=contact_reze";
  const nodes = [{ __typename: "OrderContactRezeSection", id, order: bought }];
  const order = { ...bought, orderManagementFeed: { __typename: "Feed", nodes } };
  const reported = jest.spyOn(analyticsReporter, "reportEvent");
  const { navigation, page } = await renderNavigation(null, { network: { OrderManagement: { order } } });
  const target = { screen: "OrderManagement", params: { orderId: "1" } };
  await act(async () => navigation.navigate("Orders", target));
  await screen.findByText("Contact Saltgrass Row");
  expect(reported.mock.calls.map(([event]) => event)).toContainEqual(
    expect.objectContaining({
      type: "tovo_order_tracking_user_satisfaction_element_loaded",
      elementType: "contact_merchant",
      pageType: PageType.OrderManagement,
      pageViewUuid: page.getPageViewUuid(),
    }),
  );
});

test("an order is celebrated once, on the day that it came", async () => {
  await renderApp(<Celebration days={1} />);
  screen.getByText("Quiet");
  expect(await keyValueStore.getItem("seenOrders")).toBeNull();
  const { unmount } = await renderApp(<Celebration days={0} />);
  await screen.findByText("Hurray");
  await unmount();
  await renderApp(<Celebration days={0} />);
  await waitFor(async () => expect(await keyValueStore.getItem("seenOrders")).toBe('["1"]'));
  expect(screen.queryByText("Hurray")).toBeNull();
});

function Winback() {
  const { isDismissed, dismissForKey } = useDismissedNotificationWinback();
  return <Text onPress={() => dismissForKey("a")}>{["a", "b"].filter(isDismissed).join()}</Text>;
}

test("what is put away stays away, and for a day so does the rest", async () => {
  const now = jest.spyOn(Date, "now").mockReturnValue(0);
  const { rerender } = await renderApp(<Winback />);
  await fireEvent.press(screen.getByText(""));
  await screen.findByText("a,b");
  now.mockReturnValue(86_400_000);
  await rerender(<Winback />);
  screen.getByText("a");
  now.mockRestore();
});

test.each([
  ["who is not notified", "undetermined", "in_transit", true],
  ["who has forbidden it", "rejected", "out_for_delivery", true],
  ["nobody whose order is there", "undetermined", "delivered", false],
  ["nobody who is notified", "authorized", "in_transit", false],
] as const)(
  "news of an order are offered to %s, until they put it away",
  async (_case, permission, deliveryStatus, isShown) => {
    decide(permission);
    const order = { id: permission, deliveryStatus: OrderDeliveryStatus[deliveryStatus] };
    setPersistedState("dismissedNotificationWinbackOrderSection", null);
    await renderApp(<NotificationWinbackBanner order={order} />);
    await act(() => sleep(20));
    expect(screen.queryAllByTestId("notification-winback")).toHaveLength(isShown ? 1 : 0);
    if (isShown) await fireEvent.press(screen.getByLabelText("Dismiss"));
    expect(screen.queryByTestId("notification-winback")).toBeNull();
    decide(undefined);
  },
);
