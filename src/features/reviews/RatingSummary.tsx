import { currentLanguageTag, t } from "@/core/i18n/translator";
import { ReviewStars } from "@/features/feed/cards/product/ReviewStars";
import { localizeTotalReviewsCount, MAX_STARS, normalizeRating } from "@/features/reviews/rating";
import { HStack, VStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";

interface Props {
  averageRating: number;
  totalRatings: number;
  totalReviews: number;
  accessibilityLabel?: string;
}

/** What all the ratings come to. */
export function RatingSummary({ averageRating, totalRatings, totalReviews, accessibilityLabel }: Props) {
  const stars = normalizeRating(averageRating, currentLanguageTag);
  return (
    <HStack
      testID="rating-summary"
      accessible
      accessibilityLabel={
        accessibilityLabel ?? t("Reviews.DisplayRating.RatedStars", { stars, total: MAX_STARS })
      }
      alignItems="center"
      gap="space-12"
    >
      <Text variant="heroBold">{stars}</Text>
      <VStack gap="space-4" flexShrink={1}>
        <ReviewStars rating={averageRating} size={18} accessible={false} />
        <Text variant="caption" color="text-tertiary">
          {t("Reviews.DisplayRating.Counts", {
            ratings: localizeTotalReviewsCount(totalRatings),
            reviews: localizeTotalReviewsCount(totalReviews),
          })}
        </Text>
      </VStack>
    </HStack>
  );
}
