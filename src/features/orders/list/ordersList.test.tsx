import { useApolloClient } from "@apollo/client/react";
import { act, screen, waitFor } from "@testing-library/react-native";
import { produceEventBusEvent } from "@/core/eventBus";
import { useConst } from "@/core/state/hooks";
import { DeliveriesOrdersListFilteredDocument } from "@/features/orders/data/ordersList.generated";
import { createQueryVariables } from "@/features/orders/data/useOrdersPages";
import { renderScreen } from "@/testing/renderScreen";
import { useSignedInUser } from "@/testing/useSignedInUser";
import { OrdersScreen } from "./OrdersScreen";

function Buyer() {
  useSignedInUser("BasicAccount");
  return <OrdersScreen />;
}
function Guest() {
  useSignedInUser("UnverifiedAccount");
  return <OrdersScreen />;
}
const order = (id: string, more = {}) => ({
  __typename: "Order",
  id,
  archived: false,
  displayAsPastOrder: false,
  displayStatus: "paid",
  createdAt: "2026-12-03T23:30:00-05:00",
  totalItemCount: 2,
  reze: { __typename: "Reze", id, name: `Store ${id}` },
  lineItems: { __typename: "OrderLineItemConnection", nodes: [] },
  ...more,
});
const parcel = (id: string, state: string) => ({
  __typename: "Delivery",
  id,
  name: `Parcel ${id}`,
  state,
  status: "DELIVERED",
  deliveryMethodType: "PICK_UP",
  tracker: null,
});
const answer = (...nodes: object[]) => ({
  deliveriesOrdersList: {
    __typename: "DeliveriesOrdersListConnection",
    nodes,
    pageInfo: { __typename: "PageInfo", hasNextPage: false, endCursor: null },
  },
});

test.each([
  ["without orders", []],
  ["with an order", [order("1")]],
])("a guest %s is asked to sign in, once", async (_, nodes) => {
  await renderScreen(<Guest />, { network: { DeliveriesOrdersListFiltered: answer(...nodes) } });
  expect(await screen.findAllByRole("button", { name: "Sign in" })).toHaveLength(1);
  expect(screen.queryByText("Connect your mailbox")).toBeNull();
});

test("what has come stands below what is on its way, and nothing twice or archived", async () => {
  const nodes = [
    order("1", { displayAsPastOrder: true }),
    parcel("2", "CURRENT"),
    order("3"),
    order("3"),
    parcel("4", "ARCHIVED"),
  ];
  await renderScreen(<Buyer />, { network: { DeliveriesOrdersListFiltered: answer(...nodes) } });
  await screen.findByText("Store 1");
  const labels = screen.getAllByLabelText(/^(Store|Parcel)/);
  expect(labels.map(({ props }) => props.accessibilityLabel)).toEqual([
    "Parcel 2, Picked up",
    "Store 3, Dec 3, Ordered",
    "Store 1, Dec 3, Ordered",
  ]);
});

test("a new order is asked for until it is there", async () => {
  let times = 0;
  await renderScreen(<Buyer />, {
    network: { DeliveriesOrdersListFiltered: () => (++times > 2 ? answer(order("9")) : answer()) },
  });
  await screen.findByText("No orders yet");
  await act(async () => produceEventBusEvent("order_confirmed", { orderId: "9" }));
  await waitFor(() => screen.getByText("Store 9"), { timeout: 30_000 });
});

test("what was found in a mailbox is in the list as soon as a push says so", async () => {
  let found = false;
  await renderScreen(<Buyer />, {
    network: { DeliveriesOrdersListFiltered: () => (found ? answer(order("9")) : answer()) },
  });
  await screen.findByText("No orders yet");
  found = true;
  await act(async () => produceEventBusEvent("searching_orders_notification_received"));
  await screen.findByText("Store 9");
});

test("what was archived or deleted elsewhere leaves the list, and its namesake stays", async () => {
  const nodes = [order("1"), parcel("1", "CURRENT"), order("2"), parcel("2", "CURRENT")];
  await renderScreen(<Buyer />, { network: { DeliveriesOrdersListFiltered: answer(...nodes) } });
  await screen.findByText("Store 1");
  await act(async () => produceEventBusEvent("order_archived", { orderId: "gid://tovo/Order/1" }));
  await act(async () => produceEventBusEvent("tracker_deleted", { trackerId: "2" }));
  await waitFor(() => expect(screen.queryByText(/Store 1|Parcel 2/)).toBeNull());
  screen.getByText("Parcel 1");
  screen.getByText("Store 2");
});

function FormerGuest() {
  const query = DeliveriesOrdersListFilteredDocument;
  const { cache } = useApolloClient();
  useConst(() => cache.writeQuery({ query, variables: createQueryVariables(), data: answer() as never }));
  return <Buyer />;
}

test("an empty list that the app remembers isn't taken for the user's", async () => {
  await renderScreen(<FormerGuest />, {
    network: { DeliveriesOrdersListFiltered: () => new Error("Down") },
  });
  await screen.findByTestId("error-view-cta");
  expect(screen.queryByText("No orders yet")).toBeNull();
});

test.each([
  ["a failed request", () => Response.json({ errors: [{ message: "Down" }], data: null })],
  ["an answer without it", () => ({ deliveriesOrdersList: null })],
])("%s doesn't take the list away", async (_, refused) => {
  let times = 0;
  await renderScreen(<Buyer />, {
    network: { DeliveriesOrdersListFiltered: () => (++times > 1 ? refused() : answer(order("1"))) },
  });
  await screen.findByText("Store 1");
  await act(async () => produceEventBusEvent("order_confirmed", { orderId: "9" }));
  await waitFor(() => expect(times).toBeGreaterThan(1), { timeout: 30_000 });
  await act(async () => new Promise((resolve) => setTimeout(resolve, 100)));
  screen.getByText("Store 1");
});
