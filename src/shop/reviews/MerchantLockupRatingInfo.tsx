import { currentLanguageTag, t } from "@/core/i18n/translator";
import { HStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import type { ColorToken, SpacingToken, TextVariant } from "@/shared/components/theme/theme";
import { Touchable } from "@/shared/components/touchable/Touchable";
import { localizeTotalReviewsCount, normalizeRating } from "./rating";

interface Props {
  averageRating: number;
  totalProductRatings: number;
  textColor?: ColorToken;
  textVariant?: TextVariant;
  paddingTop?: SpacingToken;
  maxFontSizeMultiplier?: number;
  /** Without it the rating can't be pressed. */
  onPress?: () => void;
}

/** A store's average rating, and how many ratings it comes from. */
export function MerchantLockupRatingInfo({
  averageRating,
  totalProductRatings,
  textColor,
  textVariant = "captionBold",
  paddingTop = "space-0",
  maxFontSizeMultiplier,
  onPress,
}: Props) {
  const rating = normalizeRating(averageRating, currentLanguageTag);
  const count = localizeTotalReviewsCount(totalProductRatings);
  const lockup = (
    <HStack
      accessible
      accessibilityLabel={t("ProductCard.RatingA11yLabel", { averageRating: rating, totalReviews: count })}
      alignItems="center"
      gap="space-2"
      paddingTop={paddingTop}
      testID="merchant-lockup-rating-info"
    >
      {[rating, "★", `(${count})`].map((text) => (
        <Text
          key={text}
          variant={textVariant}
          color={textColor}
          maxFontSizeMultiplier={maxFontSizeMultiplier}
        >
          {text}
        </Text>
      ))}
    </HStack>
  );
  if (!onPress) return lockup;
  return (
    <Touchable onPress={onPress} accessibilityLabel={t("Store.ReviewIndicator.visitAllReviewsA11yLabel")}>
      {lockup}
    </Touchable>
  );
}
