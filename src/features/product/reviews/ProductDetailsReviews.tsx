import { useEffect } from "react";
import { TrackingPixel } from "@/analytics/impressions/TrackingPixel";
import { EntityType } from "@/analytics/vocabulary";
import { PageType } from "@/core/currentPage/pageType";
import { currentLanguageTag, t } from "@/core/i18n/translator";
import { useProductDetails } from "@/features/product/context";
import { DEFAULT_SORT_BY_FILTER } from "@/features/reviews/filters/reviewsFilters";
import { ReviewsCarousel, ReviewsCarouselPlaceholder } from "@/features/reviews/item/ReviewsCarousel";
import { productReviewsVariables } from "@/features/reviews/lists/productReviewsQuery";
import { ProductReviewsDocument } from "@/features/reviews/lists/reviewLists.generated";
import { RatingSummary } from "@/features/reviews/RatingSummary";
import { useQuery } from "@/network/hooks/useQuery";
import { Box } from "@/shared/components/box/Box";
import { Button } from "@/shared/components/buttons/Button";
import { VStack } from "@/shared/components/layout/Stack";
import { ScreenWidthContainer } from "@/shared/components/small-views/ScreenWidthContainer";
import { Text } from "@/shared/components/text/Text";
import { useTextScaleSettings } from "@/shared/components/text-scale/textScale";
import {
  ReviewsUIComponent,
  useReportComponentImpression,
  useReportProductReviewData,
} from "@/shop/reviews/componentReports";
import { normalizeRating } from "@/shop/reviews/rating";
import { RatingAggregates } from "./RatingAggregates";
import { useProductReviews } from "./useProductReviews";

const recommended = { sortBy: DEFAULT_SORT_BY_FILTER };

/** The page tells what buyers think of its product, wherever that stands on it. */
function useReportReviewsOfPage() {
  const { product, reviews } = useProductDetails();
  const report = useReportProductReviewData();
  const entityId = product.value?.id;
  const { averageRating, totalReviews } = reviews.value ?? {};
  useEffect(() => {
    if (!entityId) return;
    const sum = { averageRating: averageRating ?? undefined, totalReviews: totalReviews ?? 0 };
    report({ entityType: EntityType.Product, entityId, ...sum }, PageType.Product);
  }, [report, entityId, averageRating, totalReviews]);
}

/** What buyers say of the product. */
export function ProductDetailsReviews() {
  const { product, reviews, nonCriticalProductDetailsDeferred } = useProductDetails();
  const { entity, params, openAll } = useProductReviews();
  const reportImpression = useReportComponentImpression();
  const { flexDirection, isAccessibleFontScale } = useTextScaleSettings();
  useReportReviewsOfPage();
  const productId = product.value?.id;
  const { averageRating, totalRatings, totalReviews, totals } = reviews.value ?? {};
  const isShown = !!productId && !!averageRating && !nonCriticalProductDetailsDeferred.value;

  const { data, loading } = useQuery(ProductReviewsDocument, {
    variables: productReviewsVariables({ ...params, filters: recommended }),
    skip: !isShown || !totalReviews,
    // The user may have written one since.
    fetchPolicy: "cache-and-network",
    // The page stands without them.
    useDefaultErrorHandling: false,
  });
  if (!isShown) return null;

  const samples = data?.storefrontProduct?.reviews?.nodes ?? [];
  return (
    <TrackingPixel
      id={`reviews-${productId}`}
      threshold="any-visible"
      onImpression={() => reportImpression(entity, ReviewsUIComponent.ReviewsSection)}
    >
      <VStack gap="space-16" paddingTop="space-32" paddingHorizontal="screen-margin">
        <Text variant="bodyTitleLarge" accessibilityRole="header">
          {t(`Reviews.DisplayPage.${totalReviews ? "headerTitle" : "ratingsTitle"}`)}
        </Text>
        <Box
          flexDirection={flexDirection}
          gap="space-24"
          alignItems={isAccessibleFontScale ? "stretch" : "center"}
        >
          <RatingSummary
            averageRating={averageRating}
            totalRatings={totalRatings ?? 0}
            totalReviews={totalReviews ?? 0}
            accessibilityLabel={t("Reviews.DisplayPage.RatingA11yLabel", {
              rating: normalizeRating(averageRating, currentLanguageTag),
              count: totalRatings ?? 0,
            })}
            onPress={totalReviews ? () => openAll(ReviewsUIComponent.ReviewsSectionStarsSummary) : undefined}
          />
          <Box flexGrow={1} flexShrink={1}>
            <RatingAggregates totals={totals} totalRatings={totalRatings} />
          </Box>
        </Box>
        {samples.length > 0 ? (
          <ScreenWidthContainer>
            <ReviewsCarousel
              reviews={samples}
              onItemPress={() => openAll(ReviewsUIComponent.ReviewsCarouselItem)}
            />
          </ScreenWidthContainer>
        ) : (
          loading && <ReviewsCarouselPlaceholder />
        )}
        {!!totalReviews && (
          <Button
            variant="tertiary"
            text={t("Reviews.ReviewsSection.viewMoreReviewsLabel")}
            onPress={() => openAll(ReviewsUIComponent.ReviewsSectionViewAllButton)}
          />
        )}
      </VStack>
    </TrackingPixel>
  );
}
