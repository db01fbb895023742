import { DeliveryMethodType, type DeliveryStatus, OrderDeliveryType } from "@app/schema";

const MAX_STEPS = 4;

/** What is fetched, also from a shop that only hands it out. */
const fetched: readonly unknown[] = [
  OrderDeliveryType.pick_up,
  DeliveryMethodType.PICK_UP,
  DeliveryMethodType.PICKUP_POINT,
];

const steps: Partial<Record<DeliveryStatus, readonly [fetched: number, shipped: number]>> = {
  PREPARING: [1, 0],
  LABEL_CREATED: [1, 0],
  IN_TRANSIT: [2, 1],
  ATTEMPTED_DELIVERY: [2, 2],
  OUT_FOR_DELIVERY: [2, 2],
  READY_FOR_PICK_UP: [2, 3],
  DELIVERED: [3, 3],
  PICKED_UP: [3, 3],
};

/** How far a package is: a step from 0, or -1 where there is nothing to draw. */
export function getStepState(
  status: DeliveryStatus | null | undefined,
  method: DeliveryMethodType | OrderDeliveryType | null | undefined,
) {
  const found = status ? steps[status] : undefined;
  return { activeStepIndex: found?.[fetched.includes(method) ? 0 : 1] ?? -1, maxSteps: MAX_STEPS };
}

const FIRST_STEP_WIDTH = 40;
/** What the filled part reaches beyond its step's marker. */
const OFFSET_PROGRESS_WIDTH = 30;

/** The width of the filled part of a track, in points. */
export function getProgress(step: number, stepCount: number, width: number): number {
  if (step === stepCount - 1) return width;
  if (step === 0) return FIRST_STEP_WIDTH;
  return Math.min(width, Math.round((width / (stepCount - 1)) * step + OFFSET_PROGRESS_WIDTH));
}
