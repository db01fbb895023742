import { DeliveryMethodType, type DeliveryStatus, OrderDeliveryType } from "@app/schema";
import { t } from "@/core/i18n/translator";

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
