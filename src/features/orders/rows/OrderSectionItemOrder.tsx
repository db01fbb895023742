import { StepBar } from "@/features/orders/cards/StepBar";
import type { OrderInListFragment } from "@/features/orders/data/ordersList.generated";
import { TrackDeliveryPrediction } from "@/features/orders/reports/TrackDeliveryPrediction";
import { AcceptedMetric } from "@/observability/metrics/acceptedMetrics";
import { VStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import {
  formatOrderEstimate,
  formatOrderStatus,
  getOrderProgressValue,
} from "@/shop/orders/status/orderStatus";

/** An order is placed, then goes five steps to the door. */
const STEPS = 6;

/** When an order is expected, or how far it is. */
export function OrderSectionItemOrder({ item }: { item: OrderInListFragment }) {
  const { id, displayStatus, brandedPromises } = item;
  const estimate = formatOrderEstimate(item);
  const status = formatOrderStatus(displayStatus);
  const progress = getOrderProgressValue(displayStatus);
  return (
    <VStack gap="space-2">
      <TrackDeliveryPrediction
        // A list reuses the row for other orders, and each estimate counts.
        key={id}
        metric={AcceptedMetric.OrdersListPredictionRendered}
        brandedPromises={brandedPromises}
        additionalValidation={!!estimate}
      >
        <Text variant="bodyTitleLarge" marginTop="space-8">
          {estimate ?? status}
        </Text>
      </TrackDeliveryPrediction>
      {progress && <StepBar step={Math.round(progress * (STEPS - 1))} steps={STEPS} status={status} />}
    </VStack>
  );
}
