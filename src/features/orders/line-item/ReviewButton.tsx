import { ReviewableStatus } from "@app/schema";
import { useEffect } from "react";
import { t } from "@/core/i18n/translator";
import { log } from "@/observability/metrics";
import { Button } from "@/shared/components/buttons/Button";
import type { OrderLineItemFragment } from "./lineItem.generated";

interface Props {
  lineItem: Pick<OrderLineItemFragment, "id" | "reviewableStatus">;
  /** Default: whether the review is yet to be written. */
  label?: string;
  onReviewLineItemPress: () => void;
}

/** Leads to the review of something bought. */
export function ReviewButton({ lineItem, label, onReviewLineItemPress }: Props) {
  const { id: itemId, reviewableStatus: itemStatus } = lineItem;
  const isReviewable = itemStatus !== ReviewableStatus.NOT_REVIEWABLE;
  useEffect(() => {
    if (!isReviewable) log("Rendering ReviewButton for non-reviewable item", { itemId, itemStatus });
  }, [isReviewable, itemId, itemStatus]);
  if (!isReviewable) return null;

  const isReviewed = itemStatus === ReviewableStatus.REVIEWED;
  return (
    <Button
      testID="REVIEW_CTA"
      size="m"
      variant={isReviewed ? "outlined" : "tertiary"}
      text={label ?? t(`OrderManagement.LineItemCard.${isReviewed ? "EditReview" : "WriteReview"}`)}
      onPress={() => onReviewLineItemPress()}
    />
  );
}
