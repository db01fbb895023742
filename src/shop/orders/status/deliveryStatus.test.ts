import "@/app/texts";
import { DeliveryMethodType, DeliveryStatus } from "@app/schema";
import { formatDeliveryHeadline } from "./deliveryStatus";

const { SHIPPING, PICK_UP, PICKUP_POINT } = DeliveryMethodType;

test.each([
  [DeliveryStatus.IN_TRANSIT, SHIPPING, "2999-03-05T23:30:00Z", "Expected Mar 5"],
  [DeliveryStatus.IN_TRANSIT, SHIPPING, "2001-03-05", "On its way"],
  [DeliveryStatus.DELIVERED, SHIPPING, "2999-03-05", "Delivered"],
  [DeliveryStatus.DELIVERED, PICK_UP, null, "Picked up"],
  [DeliveryStatus.PICKED_UP, SHIPPING, null, "Delivered"],
  [DeliveryStatus.PREPARING, PICKUP_POINT, null, "Waiting for details"],
  [DeliveryStatus.UNKNOWN, SHIPPING, null, "Tracking"],
])(
  "a package that is %s by %s, expected %s: %s",
  (status, deliveryMethodType, estimatedDeliveryDate, text) => {
    const tracker = { __typename: "DeliveryTracker" as const, id: "1", estimatedDeliveryDate };
    expect(formatDeliveryHeadline({ status, deliveryMethodType, tracker })).toBe(text);
  },
);
