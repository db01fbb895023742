import { useEffect } from "react";
import { Text } from "@/shared/components/text/Text";
import { formatPromisedDay } from "./formatPromisedDay";
import type { OrderArrivalFragment } from "./promise.generated";
import { useBrandedPromiseReporter } from "./useBrandedPromiseReporter";

/** The day on which an order is expected, where nobody stands by it. */
export function UnbrandedPredictionEta({ order }: { order: Pick<OrderArrivalFragment, "id" | "etaInfo"> }) {
  const { reportOrderImpression } = useBrandedPromiseReporter();
  const { id, etaInfo } = order;
  useEffect(
    () => reportOrderImpression({ id, handle: null, status: "INELIGIBLE" }, id),
    [id, reportOrderImpression],
  );
  const day = formatPromisedDay(etaInfo?.estimatedTimeOfDelivery);
  return day ? (
    <Text variant="bodyTitleSmall" testID="ORDER_CONFIRMATION_UNBRANDED_PREDICTION_DATE">
      {day}
    </Text>
  ) : null;
}
