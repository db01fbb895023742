import type { OrderInListFragment } from "@/features/orders/data/ordersList.generated";
import { ReviewStarsInput } from "@/features/reviews/stars/ReviewStarsInput";
import { useReviewableOrder } from "@/features/reviews/stars/useReviewableOrder";

/** Stars that begin the review of what an order has brought. */
export function OrderSectionItemReviewable({ item: { id, lineItems } }: { item: OrderInListFragment }) {
  const { rating, itemToReview, onReviewPress } = useReviewableOrder(id, lineItems);
  return (
    itemToReview && (
      <ReviewStarsInput value={rating} onChange={(picked) => onReviewPress(itemToReview.id, picked)} />
    )
  );
}
