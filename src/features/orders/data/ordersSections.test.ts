import { renderHook } from "@testing-library/react-native";
import { useOrdersListSections } from "./useOrdersListSections";
import type { ListedNode } from "./useOrdersPages";

const order = (id: string, fields: object = {}) =>
  ({ __typename: "Order", id, archived: false, displayAsPastOrder: false, ...fields }) as ListedNode;
const parcel = (state: string) => ({ __typename: "Delivery", id: state, state }) as ListedNode;
const archived = order("a", { archived: true, displayAsPastOrder: true });
const past = order("p", { displayAsPastOrder: true });

test.each([
  ["only archived ones", [archived, parcel("ARCHIVED")], false, [], true],
  ["ongoing ones, and more to come", [order("1")], true, ["ongoing_orders", "upcoming_payments"], false],
  [
    "all of the ongoing ones",
    [order("1"), parcel("CURRENT")],
    false,
    ["ongoing_orders", "upcoming_payments", "buy_again"],
    true,
  ],
  ["past ones", [past, parcel("PAST")], true, ["upcoming_payments", "buy_again", "past_orders"], false],
])("the sections of %s", async (_, orders, hasMoreOrders, keys, hasArchiveButton) => {
  const { result } = await renderHook(() => useOrdersListSections({ orders, hasMoreOrders }));
  expect(result.current.sections.map(({ key }) => key)).toEqual(keys);
  expect(result.current.showArchivedOrdersButton).toBe(hasArchiveButton);
});
