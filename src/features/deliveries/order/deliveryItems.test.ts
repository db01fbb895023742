import { countRemainingItems, getDeliveryItems } from "./deliveryItems";
import type { DeliveryOrderFragment } from "./deliveryOrder.generated";

const line = (id: string, quantity: number | null) => ({ id, quantity });

test.each([
  ["the third line is missing", [line("a", 3), line("b", 2)], 1],
  ["a part of the second is missing too", [line("a", 3), line("b", 1)], 2],
  ["all is there", [line("a", 3), line("b", 2), line("c", 1)], 0],
  ["what wasn't ordered counts nothing", [line("x", 9)], 3],
])("%s", (_, packed, remaining) => {
  expect(countRemainingItems([line("a", 3), line("b", 2), line("c", 1)], packed)).toBe(remaining);
});

const sent = (fulfillmentId: string, productId: string, quantity: number) => ({
  fulfillmentId,
  productId,
  quantity,
});

test.each([
  ["by itself", [{ quantity: 1, lineItem: line("b", 2) }], [line("a", 3), line("b", 2)], "1 b"],
  ["by itself that it is empty", [], [line("a", 3)], ""],
  ["through what the store has sent", null, [line("a", 3), line("b", 2)], "2 a"],
  ["by being all of the order", null, [line("c", 5)], "5 c"],
  ["nothing", null, [line("c", 5), line("d", 1)], ""],
])("a package tells what is in it: %s", (_, deliveryLineItems, ordered, items) => {
  const order = {
    lineItems: { nodes: ordered },
    fulfillments: [
      { id: "f1", trackerId: "9" },
      { id: "f2", trackerId: "8" },
    ],
    fulfillmentLineItems: { nodes: [sent("f1", "a", 2), sent("f2", "b", 2), sent("f1", "gone", 1)] },
  };
  const delivery = { id: "9", deliveryLineItems, order } as unknown as DeliveryOrderFragment;
  expect(
    getDeliveryItems(delivery)
      .map(({ id, quantity }) => `${quantity} ${id}`)
      .join(),
  ).toBe(items);
});
