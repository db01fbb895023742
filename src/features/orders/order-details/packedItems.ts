import type { OrderLineItemFragment } from "@/features/orders/line-item/lineItem.generated";

interface Packed<Item> {
  quantity: number | null;
  lineItem: Item | null;
}

/** What is in a package, with how many of each item: the others may come in another one. */
export const packedItems = <Item extends OrderLineItemFragment>(
  lines: readonly Packed<Item>[] | null | undefined,
) =>
  (lines ?? []).flatMap(({ lineItem, quantity }) => {
    if (!lineItem) return [];
    if (quantity === null || quantity === lineItem.quantity) return lineItem;
    // The price is that of all that were ordered.
    return { ...lineItem, quantity, totalPrice: null };
  });
