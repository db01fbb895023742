import { OrderDisplayStatus } from "@app/schema";
import { t } from "@/core/i18n/translator";

const names: Partial<Record<OrderDisplayStatus, string>> = {
  [OrderDisplayStatus.cancelled]: "Cancelled",
  [OrderDisplayStatus.delivered]: "Delivered",
  [OrderDisplayStatus.picked_up]: "Delivered",
  [OrderDisplayStatus.in_transit]: "OnItsWay",
  [OrderDisplayStatus.fulfilled]: "OnItsWay",
  [OrderDisplayStatus.out_for_delivery]: "OutForDelivery",
  [OrderDisplayStatus.ready_for_pickup]: "ReadyForPickup",
  [OrderDisplayStatus.refunded]: "Refunded",
};

/** How far an order is, in a word or two. */
export const formatOrderStatus = (status: OrderDisplayStatus | null | undefined) =>
  t(`Orders.Status.${(status && names[status]) ?? "Ordered"}`);
