import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { renderNavigation } from "@/testing/renderNavigation";
import { renderScreen } from "@/testing/renderScreen";
import { useSignedInUser } from "@/testing/useSignedInUser";
import { OrdersSearchScreen } from "./OrdersSearchScreen";
import { OrdersSearchSheetContent } from "./OrdersSearchSheetContent";

function Search() {
  useSignedInUser("BasicAccount");
  return <OrdersSearchScreen route={{}} />;
}
const parcel = (name: string) => ({
  __typename: "Delivery",
  id: name,
  name,
  customName: name,
  state: "CURRENT",
  status: "IN_TRANSIT",
});
const answer = (...nodes: object[]) => ({
  deliveriesOrdersList: {
    __typename: "DeliveriesOrdersListConnection",
    nodes,
    pageInfo: { __typename: "PageInfo", hasNextPage: false, endCursor: null },
  },
});

test("only the text that the user stops at is searched for, and an emptied field shows nothing", async () => {
  const { requests } = await renderScreen(<Search />, {
    network: {
      DeliveriesOrdersListFiltered: ({ searchQuery }: { searchQuery?: string }) =>
        searchQuery === "quilt" ? answer(parcel("Quilt")) : answer(),
    },
  });
  const field = screen.getByTestId("orders-search-input");
  await fireEvent.changeText(field, "qui");
  await fireEvent.changeText(field, " quilt ");
  await screen.findByText("Quilt");
  await fireEvent.changeText(field, "");
  expect(screen.queryByText("Quilt")).toBeNull();
  const searches = requests.filter(({ name }) => name === "DeliveriesOrdersListFiltered");
  expect(searches.map(({ sent }) => sent.searchQuery)).toEqual(["quilt"]);
});

test("a search that failed doesn't say that nothing was found", async () => {
  let times = 0;
  await renderScreen(<Search />, {
    network: {
      DeliveriesOrdersListFiltered: () => (++times > 1 ? answer(parcel("Quilt")) : new Error("Down")),
    },
  });
  await fireEvent.changeText(screen.getByTestId("orders-search-input"), "quilt");
  await fireEvent.press(await screen.findByTestId("error-view-cta"));
  await waitFor(() => screen.getByText("Quilt"));
});

function SearchInTabBar() {
  useSignedInUser("BasicAccount");
  return <OrdersSearchSheetContent searchQuery="quilt" />;
}

test.each([
  ["OrdersSearch", "orders_list"],
  ["Orders.Past", "past_deliveries"],
] as const)("an order that is found over %s hears that it was opened there", async (name, pageType) => {
  const order = { __typename: "Order", id: "1", name: "Quilt", displayAsPastOrder: true };
  const { navigation } = await renderNavigation(<SearchInTabBar />, {
    network: {
      DeliveriesOrdersListFiltered: ({ searchQuery }: { searchQuery?: string }) =>
        searchQuery ? answer(order) : answer(),
    },
  });
  await act(async () => navigation.navigate(name));
  await fireEvent.press(await screen.findByLabelText(/Quilt/));
  expect(navigation.getCurrentRoute()).toMatchObject({
    name: "OrderManagement",
    params: { referral: { pageType } },
  });
});
