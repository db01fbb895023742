import "@/app/texts";
import { DeliveryMethodType, DeliveryStatus } from "@app/schema";
import { formatDeliveryHeadline } from "./deliveryStatus";

const { SHIPPING, PICK_UP, PICKUP_POINT } = DeliveryMethodType;

beforeAll(() => void jest.useFakeTimers({ now: new Date(2030, 2, 5, 20) }));

test.each([
  [DeliveryStatus.IN_TRANSIT, SHIPPING, "2030-03-06T23:30:00Z", "Expected Mar 6"],
  [DeliveryStatus.IN_TRANSIT, SHIPPING, "2030-03-05", "Expected Mar 5"],
  [DeliveryStatus.IN_TRANSIT, SHIPPING, "2030-03-04", "On its way"],
  [DeliveryStatus.DELIVERED, SHIPPING, "2030-03-06", "Delivered"],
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
