import { ReviewableStatus } from "@app/schema";
import { useRoute } from "@react-navigation/native";
import { useQuillet } from "@/analytics/useQuillet";
import type { OrderLineItemFragment } from "./lineItem.generated";

type ReviewableItem = Pick<OrderLineItemFragment, "id" | "reviewableStatus" | "corvaneProductId">;

/** On an order's page, reports that the user has seen the way to a review that is yet to be written. */
export function useReportReviewCTAImpression() {
  const { reportEvent } = useQuillet();
  const { orderId } = (useRoute().params ?? {}) as { orderId?: string };
  return (lineItem?: ReviewableItem | null) => {
    if (!orderId || lineItem?.reviewableStatus !== ReviewableStatus.REVIEWABLE) return;
    reportEvent({
      type: "reviews_leave_a_review_cta_impression",
      orderId,
      lineItemId: lineItem.id,
      corvaneProductId: lineItem.corvaneProductId || undefined,
    });
  };
}
