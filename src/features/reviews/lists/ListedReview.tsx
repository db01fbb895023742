import type { ComponentProps } from "react";
import { TrackingPixel } from "@/analytics/impressions/TrackingPixel";
import { ReviewItemWithHelpfulSection } from "@/features/reviews/report/ReviewItemWithHelpfulSection";
import { Box } from "@/shared/components/box/Box";
import { useReportReviewImpressionOrInteraction } from "@/shop/reviews/componentReports";

interface Props extends Omit<ComponentProps<typeof ReviewItemWithHelpfulSection>, "maxLines"> {
  productId: string | undefined;
  /** Its place in the list. */
  index: number;
  /** Of the search and the filters that it was found with. */
  filterQueryId: string | undefined;
  /** It stands above the list, for the store's answer. */
  isPinned?: boolean;
}

/** A review in a list of them. That it is seen and pressed is reported. */
export function ListedReview({
  productId = "",
  index,
  filterQueryId,
  isPinned = false,
  onProductPress,
  ...item
}: Props) {
  const reportReview = useReportReviewImpressionOrInteraction();
  const versionId = item.review.publishedVersion?.id;
  const report = (kind: "impression" | "interaction") => {
    if (!versionId) return;
    reportReview(kind, { productId, reviewVersionId: versionId, xPos: 0, yPos: index, filterQueryId });
  };
  return (
    <TrackingPixel
      id={isPinned ? `review-reply::${versionId}` : `review::${versionId}::${filterQueryId}`}
      onImpression={() => report("impression")}
    >
      <Box paddingVertical="space-16" paddingHorizontal="screen-margin">
        <ReviewItemWithHelpfulSection
          // A recycled row begins with its text cut.
          key={item.review.id}
          {...item}
          maxLines={6}
          onProductPress={
            onProductPress &&
            (() => {
              onProductPress();
              report("interaction");
            })
          }
        />
      </Box>
    </TrackingPixel>
  );
}
