import { currentLanguageTag, t } from "@/core/i18n/translator";
import type { Reze } from "@/features/feed/serverTypes";
import { Icon } from "@/shared/components/icons/Icon";
import { HStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { useTextScaleSettings } from "@/shared/components/text-scale/textScale";
import { useTheme } from "@/shared/components/theme/theme";
import { localizeTotalReviewsCount, normalizeRating } from "@/shop/reviews/rating";

export interface MerchantReviews {
  /** As the user's language writes it. */
  averageRatingLocalized: string;
  totalProductRatings: string | number;
}

/** Nothing for a store that nobody has rated. */
export function merchantReviewsOf({ productReviewAnalytics }: Reze): MerchantReviews | undefined {
  const { averageRating, totalProductRatings } = productReviewAnalytics ?? {};
  if (!averageRating || !totalProductRatings) return undefined;
  return {
    averageRatingLocalized: normalizeRating(averageRating, currentLanguageTag),
    totalProductRatings: localizeTotalReviewsCount(totalProductRatings),
  };
}

interface Props {
  rezeName?: string | null;
  reviews: MerchantReviews;
  /** A colour value. Default: that of texts. */
  textColor?: string;
  /** "outlined" stands on a tint of its own. */
  variant?: "default" | "outlined";
}

export const MERCHANT_RATING_HEIGHT = 14;

const tinted = {
  backgroundColor: "bg-overlay-fixed-dark-04",
  paddingHorizontal: "space-4",
  paddingVertical: "space-2",
  borderRadius: "radius-6",
} as const;

/** A store's average rating, and how many ratings it comes from. */
export function MerchantRating({ rezeName, reviews, textColor, variant = "default" }: Props) {
  const { colors } = useTheme();
  const { adjustableLayout } = useTextScaleSettings();
  const color = textColor ?? colors.text;
  const textVariant = variant === "outlined" ? "captionMedium" : "captionBold";
  const { averageRatingLocalized, totalProductRatings } = reviews;

  return (
    <HStack
      testID="merchant-rating"
      accessible
      accessibilityLabel={t("MerchantCard.RatingsA11ySummary", {
        rezeName,
        star: averageRatingLocalized,
        totalRatings: totalProductRatings,
      })}
      gap="space-2"
      alignItems="center"
      alignSelf="flex-start"
      minHeight={MERCHANT_RATING_HEIGHT}
      {...(variant === "outlined" && tinted)}
    >
      <Text variant={textVariant} style={{ color }}>
        {averageRatingLocalized}
      </Text>
      <Icon
        name="star-filled"
        colorOverride={color}
        size={adjustableLayout({ standard: "s", atVeryLargeTextScales: "l" })}
        style={{ top: 1, marginHorizontal: 1 }}
      />
      <Text variant={textVariant} style={{ color }}>
        {`(${totalProductRatings})`}
      </Text>
    </HStack>
  );
}
