import { DeliveryMethodType } from "@app/schema";
import type { DeliveryCarrierFragment } from "@/features/deliveries/carrier/deliveryCarrier.generated";

type Pickup = Pick<DeliveryCarrierFragment, "status" | "pickupLocation"> & {
  deliveryMethodType: DeliveryMethodType | null;
  order: { id: string } | null;
};

/** Whether the buyer fetches the package in a store that is known well enough to lead them there. */
export function getDeliverySupportsBetterPickups(enabled: boolean, delivery: Pickup | null | undefined) {
  const { deliveryMethodType, status, order, pickupLocation } = delivery ?? {};
  return (
    enabled &&
    deliveryMethodType === DeliveryMethodType.PICK_UP &&
    !!(status && order?.id && pickupLocation?.name && pickupLocation.address)
  );
}
