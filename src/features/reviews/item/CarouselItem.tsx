import { log } from "@/observability/metrics";
import { Card } from "@/shared/components/small-views/Card";
import { Touchable } from "@/shared/components/touchable/Touchable";
import { useReportReviewImpressionOrInteraction } from "@/shop/reviews/componentReports";
import type { CompactReviewFragment } from "./compactReview.generated";
import { ProductReview } from "./ProductReview";
import { reviewLabels } from "./reviewLabels";

interface Props {
  review: CompactReviewFragment;
  /** Its place in the row. */
  index: number;
  onPress: (reviewId: string) => void;
  minHeight: number;
  showProductPicture?: boolean;
}

/** One review of several side by side. */
export function CarouselItem({ review, index, onPress, minHeight, showProductPicture = false }: Props) {
  const report = useReportReviewImpressionOrInteraction();
  const { id, title, body, rating, publishedVersion, discoveryProduct } = review;
  const { reviewedByLabel, accessibilityLabel } = reviewLabels(review);
  const press = () => {
    const productId = discoveryProduct?.id ?? "";
    if (publishedVersion) {
      report("interaction", { productId, reviewVersionId: publishedVersion.id, xPos: index, yPos: 0 });
    } else {
      log(
        new Error(`Impossible to track carousel item interaction for ${productId}: missing reviewVersionId`),
        { reviewId: id, productId },
      );
    }
    onPress(id);
  };
  return (
    <Touchable
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      style={{ flexGrow: 1 }}
      onPress={press}
    >
      <Card padding="space-24" flexGrow={1} minHeight={minHeight}>
        <ProductReview
          title={title || body}
          body={title ? body : undefined}
          image={showProductPicture ? discoveryProduct?.images?.[0] : undefined}
          rating={rating}
          reviewedByLabel={reviewedByLabel}
        />
      </Card>
    </Touchable>
  );
}
