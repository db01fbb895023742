import type { DeliveryMethodType, DeliveryStatus, OrderDeliveryType } from "@app/schema";
import { formatDeliveryStatus } from "@/shop/orders/status/deliveryStatus";
import { getStepState } from "./deliverySteps";
import { StepBar } from "./StepBar";

interface Props {
  status: DeliveryStatus | null | undefined;
  /** How it reaches the buyer, as the order or the package says. */
  mode: DeliveryMethodType | OrderDeliveryType | null | undefined;
}

/** How far a package is, as a bar with a marker for each step still to come. Nothing for a state without progress. */
export function DeliveryProgressBar({ status, mode }: Props) {
  const { activeStepIndex, maxSteps } = getStepState(status, mode);
  if (activeStepIndex < 0) return null;
  return <StepBar step={activeStepIndex} steps={maxSteps} status={formatDeliveryStatus(status, mode)} />;
}
