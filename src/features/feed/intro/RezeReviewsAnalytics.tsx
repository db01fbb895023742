import { useEffect, useMemo } from "react";
import { EntityType } from "@/analytics/vocabulary";
import { currentLanguageTag, t } from "@/core/i18n/translator";
import { useActions } from "@/core/state/hooks";
import { RatingStar } from "@/features/feed/cards/product/RatingStar";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import type { BoxProps } from "@/shared/components/box/Box";
import { HStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { useAccessibleSize } from "@/shared/components/text-scale/textScale";
import { Touchable } from "@/shared/components/touchable/Touchable";
import {
  ReviewsUIComponent,
  useReportAndPerformInteraction,
  useReportComponentImpression,
} from "@/shop/reviews/componentReports";
import { localizeTotalReviewsCount, normalizeRating, REVIEW_STAR_DEFAULT_SIZE } from "@/shop/reviews/rating";

interface Props extends Omit<BoxProps, "children"> {
  rezeId: string;
  averageRating?: number | null;
  totalReviews?: number | null;
  totalRatings?: number | null;
  /** A colour value. Default: that of texts. */
  color?: string;
  /** Called before the reviews open. */
  onPress?: () => void;
  disabled?: boolean;
}

/** A store's average rating. A press opens its reviews. */
export function RezeReviewsAnalytics({
  rezeId,
  averageRating,
  totalReviews,
  totalRatings,
  color,
  onPress,
  disabled,
  ...layout
}: Props) {
  const navigation = useTovoNavigation();
  const reportImpression = useReportComponentImpression();
  const starSize = useAccessibleSize(REVIEW_STAR_DEFAULT_SIZE);
  const reportAndPerform = useReportAndPerformInteraction();

  const reviews = useMemo(
    () => ({
      totalRatings: totalRatings ?? undefined,
      totalReviews: totalReviews ?? undefined,
      averageRating: averageRating ?? undefined,
      entityType: EntityType.Broker,
      entityId: rezeId,
    }),
    [rezeId, averageRating, totalReviews, totalRatings],
  );
  const { send } = useActions(() => ({ reportImpression }));
  useEffect(() => send.reportImpression(reviews, ReviewsUIComponent.RezeReviewsAnalytics), [reviews, send]);

  const press = () => {
    reportAndPerform(reviews, ReviewsUIComponent.RezeReviewsAnalytics, onPress);
    navigation.navigate("AllMerchantReviewsDisplay", { rezeId });
  };

  const textStyle = color ? { color } : undefined;
  return (
    <HStack justifyContent="center" {...layout}>
      <Touchable
        feedback="opacity"
        disabled={disabled}
        onPress={press}
        accessibilityLabel={t("Store.ReviewIndicator.visitAllReviewsA11yLabel")}
      >
        <HStack alignItems="center" gap="space-2">
          <Text variant="captionBold" style={textStyle}>
            {normalizeRating(averageRating ?? 0, currentLanguageTag)}
          </Text>
          <RatingStar fillColor={color} size={starSize} />
          <Text variant="captionBold" style={textStyle}>
            {`(${localizeTotalReviewsCount(totalRatings ?? 0)})`}
          </Text>
        </HStack>
      </Touchable>
    </HStack>
  );
}
