import { t } from "@/core/i18n/translator";
import { MAX_STARS } from "@/shop/reviews/rating";
import type { CompactReviewFragment } from "./compactReview.generated";
import { formatReviewerAndDate } from "./formatReviewerAndDate";

/** What is shown of a review's writer, and what is read of the whole. */
export function reviewLabels({ submittedAt, reviewer, body, rating }: CompactReviewFragment) {
  const name = reviewer?.displayName;
  const reviewedByLabel = formatReviewerAndDate(submittedAt, name);
  const read = { reviewSnippet: body, rating, total: MAX_STARS };
  return {
    reviewedByLabel,
    accessibilityLabel: name?.trim()
      ? t("Reviews.ReviewsCarousel.reviewItemA11yLabel", {
          ...read,
          reviewerAndDateTimeLabel: reviewedByLabel,
        })
      : t("Reviews.ReviewsCarousel.reviewItemA11yLabelUnknownReviewer", { ...read, time: reviewedByLabel }),
  };
}
