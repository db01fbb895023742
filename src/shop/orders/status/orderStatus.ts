import { OrderDisplayStatus } from "@app/schema";
import { t } from "@/core/i18n/translator";
import { type MoneyV2, parseValue } from "@/core/money";
import { formatExpectedDay } from "./deliveryStatus";

type Status = OrderDisplayStatus | null | undefined;

const names: Partial<Record<OrderDisplayStatus, string>> = {
  [OrderDisplayStatus.attempted_delivery]: "AttemptedDelivery",
  [OrderDisplayStatus.buyer_action_required]: "ActionNeeded",
  [OrderDisplayStatus.cancelled]: "Cancelled",
  [OrderDisplayStatus.delayed]: "Delayed",
  [OrderDisplayStatus.delivered]: "Delivered",
  [OrderDisplayStatus.delivered_partially]: "PartlyDelivered",
  [OrderDisplayStatus.expired]: "Expired",
  [OrderDisplayStatus.failure]: "Failed",
  [OrderDisplayStatus.in_transit]: "OnItsWay",
  [OrderDisplayStatus.out_for_delivery]: "OutForDelivery",
  [OrderDisplayStatus.partially_refunded_in_store]: "PartlyRefunded",
  [OrderDisplayStatus.picked_up]: "PickedUp",
  [OrderDisplayStatus.purchased_in_store]: "BoughtInStore",
  [OrderDisplayStatus.ready_for_pickup]: "ReadyForPickup",
  [OrderDisplayStatus.refunded]: "Refunded",
  [OrderDisplayStatus.refunded_in_store]: "Refunded",
  [OrderDisplayStatus.refunded_partially]: "PartlyRefunded",
  [OrderDisplayStatus.returned]: "Returned",
};

/** How far an order is, in a word or two. */
export const formatOrderStatus = (status: Status) =>
  t(`Orders.Status.${(status && names[status]) ?? "Ordered"}`);

const progress: Partial<Record<OrderDisplayStatus, number>> = {
  [OrderDisplayStatus.paid]: 0.2,
  [OrderDisplayStatus.paid_partially]: 0.2,
  [OrderDisplayStatus.fulfilled]: 0.4,
  [OrderDisplayStatus.fulfilled_partially]: 0.4,
  [OrderDisplayStatus.in_transit]: 0.6,
  [OrderDisplayStatus.buyer_action_required]: 0.6,
  [OrderDisplayStatus.attempted_delivery]: 0.8,
  [OrderDisplayStatus.out_for_delivery]: 0.8,
  [OrderDisplayStatus.ready_for_pickup]: 0.8,
  [OrderDisplayStatus.delivered_partially]: 0.8,
};

/** The share of its way that an order has behind it; nothing for one that is not on its way. */
export const getOrderProgressValue = (status: Status) => (status ? progress[status] : undefined);

/** The day an order is expected, until it is so near that its status says more. */
export function formatOrderEstimate({
  displayStatus,
  etaInfo,
}: {
  displayStatus: Status;
  etaInfo: { estimatedTimeOfDelivery: string | null } | null;
}): string | undefined {
  const isFar = (getOrderProgressValue(displayStatus) ?? 1) <= 0.6;
  return isFar ? formatExpectedDay(etaInfo?.estimatedTimeOfDelivery) : undefined;
}

const refunded: readonly Status[] = [
  OrderDisplayStatus.refunded_partially,
  OrderDisplayStatus.refunded,
  OrderDisplayStatus.partially_refunded_in_store,
  OrderDisplayStatus.refunded_in_store,
];

export const isRefunded = (status: Status) => refunded.includes(status);

const settled: readonly Status[] = [
  OrderDisplayStatus.cancelled,
  OrderDisplayStatus.delivered,
  OrderDisplayStatus.expired,
  OrderDisplayStatus.failure,
  OrderDisplayStatus.picked_up,
  OrderDisplayStatus.purchased_in_store,
  OrderDisplayStatus.ready_for_pickup,
  OrderDisplayStatus.refunded,
  OrderDisplayStatus.refunded_in_store,
  OrderDisplayStatus.returned,
];

/** Whether the day by which an order should be there still means something. */
export const isAwaited = (status: Status) => !settled.includes(status);

interface Priced {
  displayStatus: Status;
  effectiveTotalPrice: MoneyV2 | null;
  totalPriceAfterOfferApplied: MoneyV2 | null;
}

/** What an order cost before its refund, to be struck through; nothing where that is what it still costs. */
export function getRefundDisplayPrice(order: Priced): MoneyV2 | undefined {
  const { displayStatus, effectiveTotalPrice: now, totalPriceAfterOfferApplied: before } = order;
  if (!isRefunded(displayStatus) || !now || !before) return undefined;
  return parseValue(now.amount) === parseValue(before.amount) ? undefined : before;
}
