import { type ReactNode, useEffect, useRef } from "react";
import { increment } from "@/observability/metrics";
import type { AcceptedMetric } from "@/observability/metrics/acceptedMetrics";
import { getTovoPromisePrediction, type Promised } from "./brandedPromises";

interface Props {
  metric: AcceptedMetric;
  brandedPromises: readonly Promised[] | null | undefined;
  /** What else must hold, such as that the estimate is shown. */
  additionalValidation?: boolean | (() => boolean);
  children?: ReactNode;
}

/** Around an estimate of the arrival: counts once that one was shown which the app stands by. */
export function TrackDeliveryPrediction({
  metric,
  brandedPromises,
  additionalValidation = true,
  children,
}: Props) {
  const isCounted = useRef(false);
  useEffect(() => {
    if (isCounted.current || !getTovoPromisePrediction(brandedPromises)) return;
    const isValid =
      typeof additionalValidation === "function" ? additionalValidation() : additionalValidation;
    if (!isValid) return;
    isCounted.current = true;
    increment(metric);
  }, [metric, brandedPromises, additionalValidation]);
  return children;
}
