import { RezeReviewsAnalytics as StoreRating } from "@/features/feed/intro/RezeReviewsAnalytics";
import type { RezeReviewsAnalytics } from "@/features/store/page/reviewsAnalytics";
import { Avatar } from "@/shared/components/avatar/Avatar";
import type { ImageRecord } from "@/shared/components/images/imageRecord";
import { VStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";

export interface MerchantContentProps {
  rezeId: string;
  rezeName?: string | null;
  rezeLogoImage?: ImageRecord | null;
  rezeReviewsAnalytics: RezeReviewsAnalytics;
}

/** The store that is about to be shared. */
export function MerchantContent({
  rezeId,
  rezeName,
  rezeLogoImage,
  rezeReviewsAnalytics,
}: MerchantContentProps) {
  const { showReviewsAnalytics, averageRating, totalRatings, totalReviews } = rezeReviewsAnalytics;
  return (
    <VStack testID="MERCHANT_CONTENT" alignItems="center">
      <Avatar size="xl" image={rezeLogoImage} name={rezeName} />
      <Text variant="bodyLarge" color="text-secondary" numberOfLines={1} marginTop="space-12">
        {rezeName}
      </Text>
      {showReviewsAnalytics && (
        <StoreRating
          disabled
          marginTop="space-4"
          rezeId={rezeId}
          averageRating={averageRating}
          totalRatings={totalRatings}
          totalReviews={totalReviews}
        />
      )}
    </VStack>
  );
}
