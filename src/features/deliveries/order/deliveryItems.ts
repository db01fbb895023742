import { packedItems } from "@/features/orders/order-details/packedItems";
import type { DeliveryOrderFragment } from "./deliveryOrder.generated";

/** What of its order is in a package, as the package says, or else as the store has sent it. */
export function getDeliveryItems({ id, deliveryLineItems, order }: DeliveryOrderFragment) {
  if (deliveryLineItems) return packedItems(deliveryLineItems);
  const ordered = order?.lineItems?.nodes ?? [];
  const sent = new Set(order?.fulfillments?.flatMap((each) => (each.trackerId === id ? each.id : [])));
  const items = packedItems(
    order?.fulfillmentLineItems?.nodes
      .filter(({ fulfillmentId }) => fulfillmentId && sent.has(fulfillmentId))
      .map(({ productId, quantity }) => ({
        quantity,
        lineItem: ordered.find((lineItem) => lineItem.id === productId) ?? null,
      })),
  );
  // The only thing that was ordered must be in it.
  return items.length || ordered.length !== 1 ? items : ordered;
}

interface Counted {
  id: string;
  quantity: number | null;
}

/** How many of an order's lines aren't, or not wholly, in the package. */
export function countRemainingItems(
  ordered: readonly Counted[] | null | undefined,
  packed: readonly Counted[],
) {
  const left = new Map(ordered?.map(({ id, quantity }) => [id, quantity ?? 0]));
  for (const { id, quantity } of packed) {
    const count = left.get(id);
    if (count !== undefined) left.set(id, count - (quantity ?? 0));
  }
  return [...left.values()].filter((count) => count > 0).length;
}
