import { renderHook } from "@testing-library/react-native";
import "@/app/texts";
import { useOrdersListSections } from "@/features/orders/data/useOrdersListSections";
import type { ListedNode } from "@/features/orders/data/useOrdersPages";
import { print, timeOf } from "../timeOf";

const answer = (orders: number) =>
  JSON.stringify(
    Array.from({ length: orders }, (_, index) => ({
      __typename: index % 3 ? "Order" : "Delivery",
      id: `${index}`,
      archived: false,
      displayAsPastOrder: index > 10,
      state: index > 10 ? "PAST" : "CURRENT",
    })),
  );

test("preparing the orders list", async () => {
  const { rerender } = await renderHook(useOrdersListSections, {
    initialProps: { orders: [] as ListedNode[], hasMoreOrders: false },
  });
  const prepare = (orders: ListedNode[]) => rerender({ orders, hasMoreOrders: false });
  print(
    "preparing 10,000 orders, against 5,000",
    (await timeOf(prepare, answer(10_000))) / (await timeOf(prepare, answer(5000))),
  );
});
