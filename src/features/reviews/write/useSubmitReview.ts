import { useApolloClient } from "@apollo/client/react";
import { ReviewableStatus } from "@app/schema";
import { useQuillet } from "@/analytics/useQuillet";
import { EntityType, InteractionType } from "@/analytics/vocabulary";
import { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import { extractIdFromGID } from "@/core/lib/globalIds";
import { useActions } from "@/core/state/hooks";
import { useOneAtATime } from "@/core/state/useOneAtATime";
import { makeChange } from "@/network/changes/makeChange";
import { useToast } from "@/shared/components/toast/useToast";
import {
  OrderToReviewDocument,
  ProductReviewCreateDocument,
  ProductReviewUpdateDocument,
  type ReviewedLineItemFragment,
  ReviewedLineItemFragmentDoc,
} from "./writeReview.generated";

interface Said {
  rating: number;
  body: string;
}

interface Answer {
  productReview: ReviewedLineItemFragment["productReview"];
  userErrors: readonly { message: string }[];
}

/** Sends a review, or the change of one, one at a time. Answers its id, once the server has it. */
export function useSubmitReview(
  orderId: string,
  lineItem: ReviewedLineItemFragment | undefined,
  rezeId: string | undefined,
) {
  const client = useApolloClient();
  const { showError, showErrorWithNetworkCheck } = useToast();
  const { reportEvent, page } = useQuillet();
  const { isBusy: isSending, run } = useOneAtATime();

  const { send } = useActions(() => {
    async function send({ rating, body }: Said): Promise<Answer | null | undefined> {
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
    const submit = (said: Said) =>
      makeChange(client, {
        send: () => send(said),
        question: { query: OrderToReviewDocument, variables: { orderId } },
        find({ order }) {
          const productReview = order?.lineItems?.nodes.find(({ id }) => id === lineItem?.id)?.productReview;
          const isSaid = productReview?.rating === said.rating && productReview.body === said.body;
          return isSaid ? { productReview, userErrors: [] } : undefined;
        },
      });
    const reportFailure = () =>
      reportEvent({
        type: "entity_interaction",
        entityType: EntityType.LineItem,
        entityId: lineItem?.id,
        interactionType: InteractionType.ReviewSubmitError,
        brokerId: rezeId ? extractIdFromGID(rezeId) : undefined,
        pageType: PageType.ReviewLineItem,
        pageViewUuid: page.getPageViewUuid(),
      });
    return {
      async submitReview(said: Said) {
        if (!lineItem) return undefined;
        try {
          const payload = await submit(said);
          if (!payload?.productReview || payload.userErrors.length) {
            reportFailure();
            showError(payload?.userErrors[0]?.message || t("Toasts.Error.Generic"));
            return undefined;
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
          return productReview.id;
        } catch {
          reportFailure();
          showErrorWithNetworkCheck();
          return undefined;
        }
      },
    };
  });
  return { submitReview: (said: Said) => run(() => send.submitReview(said)), isSending };
}
