import { useApolloClient } from "@apollo/client/react";
import { useRef } from "react";
import { t } from "@/core/i18n/translator";
import { useActions } from "@/core/state/hooks";
import type { ReviewFragment } from "@/features/reviews/item/review.generated";
import { Icon } from "@/shared/components/icons/Icon";
import { HStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { useToast } from "@/shared/components/toast/useToast";
import { Touchable } from "@/shared/components/touchable/Touchable";
import { ReviewHelpfulnessDocument } from "./report.generated";

type Review = Pick<
  ReviewFragment,
  "id" | "markedAsHelpfulByMe" | "helpfulnessCount" | "reportedByMe" | "publishedVersion"
>;

/** Whom the review has helped, and the user's own word on it. */
export function ReviewItemHelpfulSection({ review }: { review: Review }) {
  const { id, markedAsHelpfulByMe: isHelpful, helpfulnessCount, reportedByMe, publishedVersion } = review;
  const client = useApolloClient();
  const { showErrorWithNetworkCheck } = useToast();
  const isSending = useRef(false);
  const { send } = useActions(() => ({
    async toggle(versionId: string) {
      // Two answers could come in another order than the presses.
      if (isSending.current) return;
      isSending.current = true;
      const counted = helpfulnessCount + (isHelpful ? -1 : 1);
      try {
        const { data } = await client.mutate({
          mutation: ReviewHelpfulnessDocument,
          variables: { versionId, helpful: !isHelpful },
          // Shown at once, and taken back when the server doesn't agree.
          optimisticResponse: {
            productReviewUpdateHelpfulness: {
              __typename: "ProductReviewPayload",
              productReview: {
                __typename: "ProductReview",
                id,
                helpfulnessCount: counted,
                markedAsHelpfulByMe: !isHelpful,
              },
              userErrors: [],
            },
          },
        });
        if (!data?.productReviewUpdateHelpfulness?.productReview) showErrorWithNetworkCheck();
      } catch {
        showErrorWithNetworkCheck();
      } finally {
        isSending.current = false;
      }
    },
  }));
  if (!publishedVersion) return null;
  return (
    <Touchable
      accessibilityRole="button"
      accessibilityState={{ selected: isHelpful }}
      accessibilityLabel={t("Reviews.DisplayPage.Helpful.A11yLabel", { count: helpfulnessCount })}
      onPress={() => void send.toggle(publishedVersion.id)}
    >
      <HStack gap="space-4" alignItems="center" opacity={reportedByMe ? 0.5 : 1}>
        <Icon name="thumbs-up" size="m" color={isHelpful ? "text-brand" : "text-tertiary"} />
        <Text variant="caption" color="text-tertiary">
          {t("Reviews.DisplayPage.Helpful.Count", { count: helpfulnessCount })}
        </Text>
      </HStack>
    </Touchable>
  );
}
