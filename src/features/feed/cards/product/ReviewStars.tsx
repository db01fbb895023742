import { memo } from "react";
import { currentLanguageTag, t } from "@/core/i18n/translator";
import { HStack } from "@/shared/components/layout/Stack";
import { useTheme } from "@/shared/components/theme/theme";
import { MAX_STARS, normalizeRating } from "@/shop/reviews/rating";
import { RatingStar } from "./RatingStar";

interface Props {
  /** From 0 to 5. */
  rating?: number;
  /** Of a star, in points. */
  size?: number;
  /** Default: the theme's for stars. */
  fillColor?: string;
  accessible?: boolean;
  accessibilityLabel?: string;
  testID?: string;
}

/** A rating as five stars, the last of them filled in part. */
export const ReviewStars = memo(function ReviewStars({
  rating = 0,
  size,
  fillColor,
  accessible = true,
  accessibilityLabel,
  testID,
}: Props) {
  const { colors } = useTheme();
  const stars = normalizeRating(rating, currentLanguageTag);
  return (
    <HStack
      testID={testID}
      alignItems="flex-end"
      accessible={accessible}
      accessibilityRole="image"
      accessibilityLabel={
        accessibilityLabel ?? t("Reviews.DisplayRating.RatedStars", { stars, total: MAX_STARS })
      }
    >
      {starFills(rating).map((fillPercentage, index) => {
        const id = `Star${index + 1}`;
        const star = { fillPercentage, size, fillColor: fillColor ?? colors["icon-stars"] };
        return <RatingStar key={id} testID={id} {...star} />;
      })}
    </HStack>
  );
});

/** How much of each star is filled, in whole percent. */
function starFills(rating: number) {
  const rounded = Math.round(rating * 10) / 10;
  return Array.from({ length: MAX_STARS }, (_, index) =>
    Math.round(Math.min(Math.max(rounded - index, 0) * 100, 100)),
  );
}
