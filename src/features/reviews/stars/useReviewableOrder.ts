import { ReviewableStatus } from "@app/schema";
import { useEffect, useState } from "react";
import { useCurrentPageData } from "@/core/currentPage/context";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { isReviewableOrder } from "./reviewableOrder";

type LineItems = Parameters<typeof isReviewableOrder>[0]["lineItems"];

/** How long the stars keep the choice: until the form covers them. */
const OPENING_TIME = 500;

/** The way from an order's stars to the review of what it brought. */
export function useReviewableOrder(
  orderId: string,
  lineItems: LineItems,
  entryPointType: "orders_list_card" | "order_history" = "orders_list_card",
) {
  const navigation = useTovoNavigation();
  const { getPageType } = useCurrentPageData();
  const [rating, setRating] = useState(0);
  useEffect(() => {
    if (!rating) return;
    const timer = setTimeout(() => setRating(0), OPENING_TIME);
    return () => clearTimeout(timer);
  }, [rating]);

  const isReviewable = isReviewableOrder({ lineItems });
  return {
    rating,
    isReviewableOrder: isReviewable,
    itemToReview: isReviewable
      ? lineItems?.nodes.find(({ reviewableStatus }) => reviewableStatus === ReviewableStatus.REVIEWABLE)
      : undefined,
    onReviewPress(lineItemId: string, picked = 0) {
      // The form is on its way. A browser sends a click after a drag that ends on the star it began on.
      if (rating) return;
      setRating(picked);
      navigation.navigate("Modals", {
        presentation: "fullScreenModal",
        screen: "ReviewLineItem",
        params: { orderId, lineItemId, entryPointType, referralType: getPageType(), rating: picked },
      });
    },
  };
}
