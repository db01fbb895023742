import { currentLanguageTag, t } from "@/core/i18n/translator";
import { ReviewStars } from "@/features/feed/cards/product/ReviewStars";
import { HStack, VStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { ConditionalTouchable } from "@/shared/components/touchable/ConditionalTouchable";
import { localizeTotalReviewsCount, MAX_STARS, normalizeRating } from "@/shop/reviews/rating";

interface Props {
  averageRating: number;
  totalRatings: number;
  totalReviews: number;
  accessibilityLabel?: string;
  /** Leads to what was written. */
  onPress?: () => void;
}

/** What all the ratings come to. */
export function RatingSummary({
  averageRating,
  totalRatings,
  totalReviews,
  accessibilityLabel,
  onPress,
}: Props) {
  const stars = normalizeRating(averageRating, currentLanguageTag);
  const count = (name: "Ratings" | "Reviews", total: number) =>
    t(`Reviews.DisplayRating.${name}`, { count: total, total: localizeTotalReviewsCount(total) });
  // Many rate without a word.
  const counts = [count("Ratings", totalRatings), ...(totalReviews ? [count("Reviews", totalReviews)] : [])];
  return (
    <ConditionalTouchable
      testID="rating-summary"
      accessibilityLabel={
        accessibilityLabel ?? t("Reviews.DisplayRating.RatedStars", { stars, total: MAX_STARS })
      }
      onPress={onPress}
      style={{ flexShrink: 1 }}
    >
      <HStack alignItems="center" gap="space-12">
        <Text variant="heroBold">{stars}</Text>
        <VStack gap="space-4" flexShrink={1}>
          <ReviewStars rating={averageRating} size={18} accessible={false} />
          <Text variant="caption" color="text-tertiary">
            {counts.join(" · ")}
          </Text>
        </VStack>
      </HStack>
    </ConditionalTouchable>
  );
}
