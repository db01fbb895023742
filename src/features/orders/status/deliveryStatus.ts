import { DeliveryMethodType, type DeliveryStatus, OrderDeliveryType } from "@app/schema";
import { format } from "@/core/i18n/format";
import { t } from "@/core/i18n/translator";
import type { DeliveryInListFragment } from "@/features/orders/data/ordersList.generated";
import { MMM_d } from "./datePatterns";

/** How an order or a package reaches the buyer when they fetch it themselves. */
export const PICKUP_ORDER_TYPES: readonly unknown[] = [DeliveryMethodType.PICK_UP, OrderDeliveryType.pick_up];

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

type Headlined = Pick<DeliveryInListFragment, "status" | "deliveryMethodType" | "tracker">;

/** A package's state in one line: the day it is expected while it is on its way, and never nothing. */
export function formatDeliveryHeadline({ status, deliveryMethodType, tracker }: Headlined): string {
  const expected = tracker?.estimatedDeliveryDate?.slice(0, 10);
  // A day that has passed would promise what didn't happen.
  if (status === "IN_TRANSIT" && expected && expected >= format(new Date(), "yyyy-MM-dd"))
    return t("Orders.ExpectedOn", { date: format(expected, MMM_d.en, { localePatterns: MMM_d }) });
  return formatDeliveryStatus(status, deliveryMethodType) ?? t("Orders.Tracking");
}
