import { useApolloClient } from "@apollo/client/react";
import { ReviewableStatus } from "@app/schema";
import { useState } from "react";
import { t } from "@/core/i18n/translator";
import { useActions } from "@/core/state/hooks";
import { useToast } from "@/shared/components/toast/useToast";
import {
  ProductReviewCreateDocument,
  ProductReviewUpdateDocument,
  type ReviewedLineItemFragment,
  ReviewedLineItemFragmentDoc,
} from "./writeReview.generated";

interface Said {
  rating: number;
  body: string;
}

/** Sends a review, or the change of one, one at a time. Answers whether the server has it. */
export function useSubmitReview(lineItem: ReviewedLineItemFragment | undefined) {
  const client = useApolloClient();
  const { showError, showErrorWithNetworkCheck } = useToast();
  const [isSending, setSending] = useState(false);

  const { send } = useActions(() => {
    let isRunning = false;
    async function submit({ rating, body }: Said) {
      const known = lineItem?.productReview;
      if (known) {
        const input = { reviewId: known.id, rating, body };
        const { data } = await client.mutate({ mutation: ProductReviewUpdateDocument, variables: { input } });
        return data?.productReviewUpdate;
      }
      const input = { lineItemId: lineItem?.id ?? "", rating, body };
      const { data } = await client.mutate({ mutation: ProductReviewCreateDocument, variables: { input } });
      return data?.productReviewCreate;
    }
    return {
      async submitReview(said: Said) {
        if (isRunning || !lineItem) return false;
        isRunning = true;
        setSending(true);
        try {
          const payload = await submit(said);
          if (!payload?.productReview || payload.userErrors.length) {
            showError(payload?.userErrors[0]?.message || t("Toasts.Error.Generic"));
            return false;
          }
          const { productReview } = payload;
          // Every screen with this line now offers to change the review.
          client.cache.updateFragment(
            {
              fragment: ReviewedLineItemFragmentDoc,
              fragmentName: "ReviewedLineItem",
              id: `LineItem:${lineItem.id}`,
            },
            (shown) => shown && { ...shown, reviewableStatus: ReviewableStatus.REVIEWED, productReview },
          );
          return true;
        } catch {
          showErrorWithNetworkCheck();
          return false;
        } finally {
          isRunning = false;
          setSending(false);
        }
      },
    };
  });
  return { submitReview: send.submitReview, isSending };
}
