import {
  DeliveryFlag,
  DeliveryState,
  DeliveryStatus,
  OrderDisplayStatus,
  ReviewableStatus,
} from "@app/schema";
import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { AppState } from "react-native";
import { observeEventBus } from "@/core/eventBus";
import { sharedSlot } from "@/core/state/sharedState";
import type { ListedNode } from "@/features/orders/data/useOrdersPages";
import { renderScreen } from "@/testing/renderScreen";
import { OrderSectionItem } from "./OrderSectionItem";

const money = (amount: string) => ({ __typename: "MoneyV2", amount, currencyCode: "USD" });
const line = (
  productTitle: string,
  reviewableStatus: ReviewableStatus = ReviewableStatus.NOT_REVIEWABLE,
) => ({
  __typename: "LineItem",
  id: productTitle,
  productTitle,
  image: null,
  reviewableStatus,
});
const order = (changes: object = {}) =>
  ({
    __typename: "Order",
    id: "1",
    createdAt: "2026-12-03T23:30:00-05:00",
    displayStatus: OrderDisplayStatus.in_transit,
    deliveryType: "delivery",
    reze: { __typename: "Reze", id: "r", name: "Moss", visualTheme: null },
    lineItems: { __typename: "OrderLineItemConnection", nodes: [line("Kettle"), line("Cup")] },
    ...changes,
  }) as unknown as ListedNode;
const parcel = (changes: object = {}) =>
  ({
    __typename: "Delivery",
    id: "1",
    customName: "",
    sellerName: "Moss",
    state: DeliveryState.CURRENT,
    status: DeliveryStatus.OUT_FOR_DELIVERY,
    deliveryFlags: [DeliveryFlag.CAN_BE_ARCHIVED, DeliveryFlag.CAN_BE_MARKED_AS_DELIVERED],
    ...changes,
  }) as unknown as ListedNode;
const reviewable = [line("Kettle", ReviewableStatus.REVIEWED), line("Cup", ReviewableStatus.REVIEWABLE)];

const show = (item: ListedNode, network = {}) =>
  renderScreen(<OrderSectionItem item={item} yPos={0} sectionId="ongoing_orders" sectionYPos={0} />, {
    network,
  });
const row = () => screen.getByLabelText(/^Moss|^Picked|^Delivered/);
const press = (actionName: string) =>
  fireEvent(row(), "accessibilityAction", { nativeEvent: { actionName } });

test.each<[string, ListedNode, string, string[]]>([
  ["an order", order(), "Moss, Dec 3, On its way, Kettle and 1 more", ["Delivered", "Archive"]],
  ["one to pick up", order({ deliveryType: "pick_up" }), "Moss, Dec 3, On its way", ["Picked up", "Archive"]],
  ["one that has come", order({ markedAsDelivered: true }), "Moss, Dec 3", ["Archive"]],
  ["one that was picked up", order({ deliveryStatus: "picked_up" }), "Moss, Dec 3", ["Archive"]],
  [
    "one that came to nothing",
    order({ displayStatus: OrderDisplayStatus.failure }),
    "Moss, Dec 3, Failed",
    ["Delivered", "Archive"],
  ],
  [
    "one to review",
    order({ lineItems: { nodes: reviewable } }),
    "Moss, Dec 3, On its way, Kettle and 1 more, You can review it",
    ["Delivered", "Archive"],
  ],
  ["a past one", order({ displayAsPastOrder: true }), "Moss, Dec 3", []],
  ["a package", parcel(), "Moss, Out for delivery", ["Delivered", "Archive"]],
  ["one that can't be changed", parcel({ deliveryFlags: [] }), "Moss, Out for delivery", []],
  ["a past one", parcel({ state: DeliveryState.PAST }), "Moss, Out for delivery", []],
])("%s (%#) says what it is and what can be done with it", async (_case, item, label, actions) => {
  await show(item);
  expect(row().props.accessibilityLabel).toMatch(new RegExp(`^${label}`));
  expect((row().props.accessibilityActions ?? []).map(({ name }: { name: string }) => name)).toEqual(actions);
});

test.each([
  ["an order", order({ etaInfo: { __typename: "EtaInfo", estimatedTimeOfDelivery: "2026-12-03" } })],
  [
    "a package",
    parcel({ status: DeliveryStatus.IN_TRANSIT, tracker: { estimatedDeliveryDate: "2026-12-03" } }),
  ],
])("the day that %s was expected on is gone when the user comes back after it", async (_case, item) => {
  jest.useFakeTimers({ now: new Date(2026, 11, 3, 12), doNotFake: ["setTimeout", "queueMicrotask"] });
  await show(item);
  screen.getByText(/Dec 3/);
  expect(row().props.accessibilityLabel).toMatch(/Expected Dec 3/);
  jest.setSystemTime(new Date(2026, 11, 4, 12));
  await act(async () => {
    for (const [event, listener] of jest.mocked(AppState.addEventListener).mock.calls) {
      if (event !== "change") continue;
      listener("background");
      listener("active");
    }
  });
  expect(row().props.accessibilityLabel).toMatch(/On its way/);
  expect(screen.queryByText(/Expected/)).toBeNull();
  jest.useRealTimers();
});

test("a refunded order says what it cost before", async () => {
  const prices = { effectiveTotalPrice: money("0.00"), totalPriceAfterOfferApplied: money("19.00") };
  await show(order({ displayStatus: OrderDisplayStatus.refunded, displayAsPastOrder: true, ...prices }));
  screen.getByText("Refunded");
  screen.getByText("Moss · $0.00 $19.00");
});

const toast = sharedSlot("toastDescription", null);
const refusal = { order: null, delivery: null, userErrors: [{ __typename: "UserError", message: "No" }] };
const changed = { order: { __typename: "Order", id: "1" }, userErrors: [] };

test.each<[string, string, ListedNode, object, string, number]>([
  ["archived", "Archive", order(), { orderArchivedStateUpdate: changed }, "info", 1],
  ["not archived", "Archive", order(), { orderArchivedStateUpdate: refusal }, "error", 0],
  ["marked", "Delivered", order(), { orderMarkAsDelivered: changed }, "info", 1],
  ["not marked", "Delivered", order(), { orderMarkAsDelivered: refusal }, "error", 0],
  ["not archived", "Archive", parcel(), { deliveryArchivedStateUpdate: refusal }, "error", 0],
])(
  "%s (%#): others hear of it only when the server agreed",
  async (_case, action, item, answer, type, times) => {
    const heard = jest.fn();
    const end = observeEventBus(["order_archived", "order_marked_as_delivered"], heard);
    const operations = ["OrderArchivedStateUpdate", "OrderMarkAsDelivered", "DeliveryArchivedStateUpdate"];
    let agree = () => undefined as unknown;
    const answered = new Promise((resolve) => {
      agree = () => resolve(answer);
    });
    const { requests } = await show(
      item,
      Object.fromEntries(operations.map((name) => [name, () => answered])),
    );
    toast.value = null;
    await press(action);
    expect(toast.peek()).toMatchObject({ type: "info" });
    await waitFor(() => expect(requests.some(({ name }) => operations.includes(name))).toBe(true));
    expect(heard).not.toHaveBeenCalled();
    await act(async () => agree());
    await waitFor(() => expect(toast.peek()).toMatchObject({ type }));
    await waitFor(() => expect(heard).toHaveBeenCalledTimes(times));
    if (times) expect(heard.mock.calls[0][0]).toEqual({ orderId: "1", rezeId: "r" });
    row();
    end();
  },
);
