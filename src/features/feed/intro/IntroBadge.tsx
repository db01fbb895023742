import { useMemo } from "react";
import { useFeedSectionContext } from "@/features/feed/context/sectionContext";
import { normalizeTovoCashIncentiveV2 } from "@/features/feed/incentives/normalizeTovoCashIncentive";
import { isRezeSubject } from "@/features/feed/vocabulary/sections";
import { Box } from "@/shared/components/box/Box";
import { RezeReviewsAnalytics } from "./RezeReviewsAnalytics";
import { TovoCashIncentiveAnnouncement } from "./TovoCashIncentiveAnnouncement";

/** What speaks for the section's store: its cash rewards, else its rating. */
export function IntroBadge() {
  const { subject } = useFeedSectionContext().trackingValues;
  const reze = isRezeSubject(subject) ? subject.reze : undefined;
  const incentive = useMemo(() => normalizeTovoCashIncentiveV2(reze?.tovoCashIncentive), [reze]);

  if (incentive) return <TovoCashIncentiveAnnouncement incentive={incentive} allowTextGrowth />;

  const reviews = reze?.productReviewAnalytics;
  if (!reze || !reviews?.averageRating) return null;
  return (
    <Box
      testID="REVIEWS_WRAPPER"
      backgroundColor="bg-overlay-fixed-dark-20"
      borderRadius="radius-8"
      paddingHorizontal="space-8"
      paddingVertical="space-4"
    >
      <RezeReviewsAnalytics
        rezeId={reze.id}
        averageRating={reviews.averageRating}
        totalReviews={reviews.totalProductReviews}
        totalRatings={reviews.totalProductRatings}
      />
    </Box>
  );
}
