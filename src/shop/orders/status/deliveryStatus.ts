import { DeliveryMethodType, DeliveryStatus, OrderDeliveryType } from "@app/schema";
import { format } from "@/core/i18n/format";
import { t } from "@/core/i18n/translator";
import type { DeliveryInListFragment } from "@/features/orders/data/ordersList.generated";
import { formatDay } from "./datePatterns";

/** How an order or a package reaches the buyer when they fetch it themselves. */
export const PICKUP_ORDER_TYPES: readonly unknown[] = [DeliveryMethodType.PICK_UP, OrderDeliveryType.pick_up];

export const hasArrived = (status: DeliveryStatus | null | undefined) =>
  status === DeliveryStatus.DELIVERED || status === DeliveryStatus.PICKED_UP;

const texts: Partial<Record<DeliveryStatus, [shipped: string, pickup?: string]>> = {
  ATTEMPTED_DELIVERY: ["AttemptedDelivery"],
  DELIVERED: ["Delivered", "PickedUp"],
  PICKED_UP: ["Delivered", "PickedUp"],
  IN_TRANSIT: ["InTransit"],
  LABEL_CREATED: ["LabelCreated"],
  OUT_FOR_DELIVERY: ["OutForDelivery"],
  PREPARING: ["WaitingForDetails", "PreparingPickup"],
  READY_FOR_PICK_UP: ["ReadyForPickup"],
};

/** Null for a state that there is nothing to say of. */
export function formatDeliveryStatus(
  status: DeliveryStatus | null | undefined,
  method?: DeliveryMethodType | OrderDeliveryType | null,
): string | null {
  const [shipped, pickup = shipped] = (status && texts[status]) || [];
  const name = PICKUP_ORDER_TYPES.includes(method) ? pickup : shipped;
  return name ? t(`DeliveryScreen.Header.DeliveryStatus.${name}`) : null;
}

/** Nothing for a day that has passed: it would promise what didn't happen. */
export function formatExpectedDay(time: string | null | undefined): string | undefined {
  const day = time?.slice(0, 10);
  if (!day || day < format(new Date(), "yyyy-MM-dd")) return undefined;
  return t("Orders.ExpectedOn", { date: formatDay(day) });
}

type Headlined = Pick<DeliveryInListFragment, "status" | "deliveryMethodType"> & {
  tracker: { estimatedDeliveryDate: string | null } | null;
};

/** A package's state in one line: the day it is expected while it is on its way, and never nothing. */
export function formatDeliveryHeadline({ status, deliveryMethodType, tracker }: Headlined): string {
  const expected = status === "IN_TRANSIT" ? formatExpectedDay(tracker?.estimatedDeliveryDate) : undefined;
  return expected ?? formatDeliveryStatus(status, deliveryMethodType) ?? t("Orders.Tracking");
}
