import { OrderEntityType } from "@/analytics/vocabulary";
import type { ListedNode } from "@/features/orders/data/useOrdersPages";

/** How reports name an order or a package. */
export const getOrderEntityInfo = (node: ListedNode) =>
  node.__typename === "Order"
    ? { entityId: node.id, entityType: OrderEntityType.Order, entityStatus: node.displayStatus }
    : { entityId: node.id, entityType: OrderEntityType.Delivery, entityStatus: node.status };
