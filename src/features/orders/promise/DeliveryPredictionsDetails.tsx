import { t } from "@/core/i18n/translator";
import { OrderConfirmationDetailRow } from "@/features/orders/confirmation/OrderConfirmationDetailRow";
import { getTovoPromisePrediction } from "@/features/orders/reports/brandedPromises";
import type { OrderArrivalFragment } from "./promise.generated";
import { TovoPromiseEta } from "./TovoPromiseEta";
import { UnbrandedPredictionEta } from "./UnbrandedPredictionEta";

/** Tells when an order arrives, where all of it arrives at once. */
export function DeliveryPredictionsDetails({ order }: { order?: OrderArrivalFragment | null }) {
  if (!order) return null;
  const agreements = order.lineItems?.nodes.map(
    ({ deliveryAgreement }) => deliveryAgreement?.corvaneDeliveryAgreementId ?? null,
  );
  const promise = getTovoPromisePrediction(order.brandedPromises);
  const isKnown = promise || order.etaInfo?.estimatedTimeOfDelivery;
  if (new Set(agreements).size > 1 || !isKnown) return null;
  return (
    <OrderConfirmationDetailRow
      title={t("Checkout.OrderConfirmation.DeliveryEstimateTitle")}
      subtitle={
        promise ? (
          <TovoPromiseEta
            brandedPromise={promise}
            orderId={order.id}
            brokerId={order.reze?.id}
            textColor="text"
            textVariant="bodyTitleSmall"
          />
        ) : (
          <UnbrandedPredictionEta order={order} />
        )
      }
      showBottomDivider
    />
  );
}
