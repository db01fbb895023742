import { DeliveryMethodType, DeliveryStatus } from "@app/schema";
import { getProgress, getStepState } from "./deliverySteps";

test.each([
  [DeliveryStatus.IN_TRANSIT, DeliveryMethodType.PICKUP_POINT, 2],
  [DeliveryStatus.IN_TRANSIT, DeliveryMethodType.SHIPPING, 1],
  [DeliveryStatus.READY_FOR_PICK_UP, DeliveryMethodType.PICK_UP, 2],
  [DeliveryStatus.RETURNED_TO_SENDER, DeliveryMethodType.SHIPPING, -1],
  ["NEWER_THAN_THE_APP" as DeliveryStatus, undefined, -1],
])("%s by %s is step %s", (status, method, step) => {
  expect(getStepState(status, method).activeStepIndex).toBe(step);
});

test.each([
  [300, [40, 130, 230, 300]],
  [60, [40, 50, 60, 60]],
])("a track of %s points is filled step by step", (width, filled) => {
  expect([0, 1, 2, 3].map((step) => getProgress(step, 4, width))).toEqual(filled);
});
