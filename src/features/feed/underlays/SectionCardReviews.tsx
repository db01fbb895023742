import { useFeedSectionContext } from "@/features/feed/context/sectionContext";
import { isRezeSubject } from "@/features/feed/vocabulary/sections";
import { Box } from "@/shared/components/box/Box";
import { BlurOverlay } from "@/shared/components/glass/BlurOverlay";
import { MerchantLockupRatingInfo } from "@/shop/reviews/MerchantLockupRatingInfo";

/** How people rate the store that the section is about. */
export function SectionCardReviews() {
  const { subject } = useFeedSectionContext().trackingValues;
  const analytics = isRezeSubject(subject) ? subject.reze?.productReviewAnalytics : undefined;
  const { averageRating, totalProductRatings } = analytics ?? {};
  if (averageRating == null || totalProductRatings == null) return null;
  return (
    <Box
      alignSelf="center"
      alignItems="center"
      justifyContent="center"
      paddingHorizontal="space-8"
      paddingVertical="space-4"
      borderRadius="radius-8"
      overflow="hidden"
    >
      <BlurOverlay isBlurred blurAmount={5} />
      <MerchantLockupRatingInfo
        averageRating={averageRating}
        totalProductRatings={totalProductRatings}
        textColor="text"
        textVariant="captionBold"
        maxFontSizeMultiplier={1.5}
      />
    </Box>
  );
}
