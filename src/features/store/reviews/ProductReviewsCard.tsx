import { ProductReview } from "@/features/reviews/item/ProductReview";
import { reviewLabels } from "@/features/reviews/item/reviewLabels";
import type { ReviewsSectionRecord } from "@/features/store/sections/storeSections";
import { Box, type BoxProps } from "@/shared/components/box/Box";
import { CallToActionButton } from "@/shared/components/buttons/CallToActionButton";
import { ReviewsUIComponent } from "@/shop/reviews/componentReports";
import { getReviewTextColor } from "./reviewTextColor";

interface Props extends Omit<BoxProps, "children"> {
  section: ReviewsSectionRecord;
  onPress: (component: ReviewsUIComponent) => void;
}

/** The one review that the store has picked, on the section's own colour. */
export function ProductReviewsCard({ section, onPress, ...frame }: Props) {
  const { bgColor, productReviews, action } = section;
  const review = productReviews?.[0];
  if (!review) return null;
  const colors = getReviewTextColor(bgColor);
  const { reviewedByLabel, accessibilityLabel } = reviewLabels(review);
  return (
    <Box {...frame}>
      <Box accessible accessibilityLabel={accessibilityLabel}>
        <ProductReview
          title={review.title}
          body={review.body}
          image={review.discoveryProduct?.images?.[0]}
          rating={review.rating}
          reviewedByLabel={reviewedByLabel}
          regularColor={colors?.regular}
          subduedColor={colors?.subdued}
        />
      </Box>
      {!!action?.label && (
        <CallToActionButton
          hideGutters
          marginTop="space-24"
          action={{
            text: action.label,
            onPress: () => onPress(ReviewsUIComponent.ReviewsSectionPinnedReview),
          }}
        />
      )}
    </Box>
  );
}
