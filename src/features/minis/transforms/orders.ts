import type { MiniOrder } from "@app/minis-platform";
import { CorvaneGID } from "@/navigation/links/globalIds";
import { transformToProduct } from "./products";
import type { MinisOrderFragment } from "./records.generated";
import { transformToReze } from "./shops";

/** With the items whose product is still known. */
export const transformToOrder = (order: MinisOrderFragment): MiniOrder => ({
  // Partners know no other number, and by it the order opens again.
  id: CorvaneGID.order(order.corvaneOrderId ?? order.id).URI,
  name: order.name ?? "",
  lineItems: (order.lineItems?.nodes ?? []).flatMap((item) =>
    item.discoveryProduct
      ? {
          productTitle: item.productTitle ?? "",
          variantTitle: item.variantTitle,
          quantity: item.quantity ?? 0,
          product: transformToProduct(item.discoveryProduct),
        }
      : [],
  ),
  reze: order.reze && transformToReze(order.reze),
});
