import { act, fireEvent, screen } from "@testing-library/react-native";
import { Text } from "react-native";
import { produceEventBusEvent } from "@/core/eventBus";
import { sharedSlot } from "@/core/state/sharedState";
import type { OrderInListFragment } from "@/features/orders/data/ordersList.generated";
import { renderApp } from "@/testing/renderApp";
import { renderScreen } from "@/testing/renderScreen";
import { OrderHistoryItem } from "./OrderHistoryItem";
import { OrderHistoryScreenV2 } from "./OrderHistoryScreenV2";
import { useOrderHistory } from "./useOrderHistory";
import { hideConnectAccountBanner } from "./useOrderHistoryConnectBanner";

const usd = (amount: string) => ({ __typename: "MoneyV2", amount, currencyCode: "USD" });
const order = (id: string, more = {}) => ({
  __typename: "Order",
  id,
  displayStatus: "delivered",
  reze: { __typename: "Reze", id, name: `Store ${id}` },
  lineItems: { __typename: "OrderLineItemConnection", nodes: [] },
  ...more,
});

test.each([
  [{ totalItemCount: 3, effectiveTotalPrice: usd("20.00") }, "3 items · $20.00"],
  [{ totalItemCount: 1, effectiveTotalPrice: null, totalPriceAfterOfferApplied: usd("20.00") }, "1 item"],
  [{ totalItemCount: 0, effectiveTotalPrice: usd("20.00") }, "$20.00"],
  [
    {
      displayStatus: "refunded",
      totalItemCount: 1,
      effectiveTotalPrice: usd("0.00"),
      totalPriceAfterOfferApplied: usd("20.00"),
    },
    "1 item · $0.00 $20.00",
  ],
])("of %j it says %s", async (fields, text) => {
  await renderApp(<OrderHistoryItem item={order("1", fields) as unknown as OrderInListFragment} index={0} />);
  expect(screen.getByTestId("OrderHistoryInformationPrice")).toHaveTextContent(text);
});

test.each([
  [[], true],
  [["BasicAccount"], false],
  [["BasicAccount", "GmailAccount"], true],
  [["UnverifiedAccount"], true],
])("a user with %j is spared the question for a mailbox: %s", (kinds, isHidden) => {
  expect(hideConnectAccountBanner(kinds.map((__typename) => ({ __typename })))).toBe(isHidden);
});

const page = (nodes: object[], endCursor: string | null) => ({
  deliveriesOrdersList: {
    __typename: "DeliveriesOrdersListConnection",
    nodes,
    pageInfo: { __typename: "PageInfo", hasNextPage: !!endCursor, endCursor },
  },
  accounts: [],
});

const toast = sharedSlot("toastDescription", null);

let history: ReturnType<typeof useOrderHistory>;
function History() {
  history = useOrderHistory();
  return <Text>{history.nodes.value.map(({ id }) => id).join(" ")}</Text>;
}

test("an older page that doesn't come is reported, leaves the rows, and is asked for again", async () => {
  let refusals = 1;
  await renderApp(<History />, {
    network: {
      OrderHistory: ({ after }: { after?: string }) => {
        if (!after) return page([order("1"), order("2")], "a");
        return refusals-- > 0 ? new Error("Down") : page([order("2"), order("3")], null);
      },
    },
  });
  await screen.findByText("1 2");
  await act(() => history.fetchMore());
  expect(toast.peek()).toMatchObject({ type: "error" });
  screen.getByText("1 2");
  await act(() => history.fetchMore());
  // What comes twice stands twice.
  await screen.findByText("1 2 2 3");
});

test("a history that has grown keeps its length when it is asked for anew", async () => {
  const orders = ["1", "2", "3"].map((id) => order(id));
  await renderApp(<History />, {
    network: {
      OrderHistory: ({ after, pageSize }: { after?: string; pageSize: number }) => {
        if (after) return page(orders.slice(2), null);
        return pageSize === 3 ? page(orders, null) : page(orders.slice(0, 2), "a");
      },
    },
  });
  await screen.findByText("1 2");
  await act(() => history.fetchMore());
  await screen.findByText("1 2 3");
  await act(() => history.refresh());
  screen.getByText("1 2 3");
});

test("what a newly connected mailbox holds joins the history", async () => {
  let times = 0;
  await renderApp(<History />, {
    network: { OrderHistory: () => page(++times > 2 ? [order("9"), order("1")] : [order("1")], null) },
  });
  await screen.findByText("1");
  await act(async () => produceEventBusEvent("account_automated_with_gmail"));
  await screen.findByText("9 1", {}, { timeout: 30_000 });
});

test("a history that could not be loaded isn't an empty one", async () => {
  let times = 0;
  await renderScreen(<OrderHistoryScreenV2 />, {
    network: { OrderHistory: () => (++times > 1 ? page([], null) : new Error("Down")) },
  });
  await fireEvent.press(await screen.findByTestId("error-view-cta"));
  await screen.findByText("No orders yet");
});
