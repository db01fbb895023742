import { ProductReviewsSortBy } from "@app/schema";
import { TrackingPixel } from "@/analytics/impressions/TrackingPixel";
import { EntityType } from "@/analytics/vocabulary";
import { t } from "@/core/i18n/translator";
import { useProductDetails } from "@/features/product/context";
import {
  ReviewsUIComponent,
  useReportAndPerformInteraction,
  useReportComponentImpression,
} from "@/features/reviews/componentReports";
import { ReviewsCarousel } from "@/features/reviews/item/ReviewsCarousel";
import type { ProductReviewsParams } from "@/features/reviews/lists/ProductReviewsScreen";
import { productReviewsVariables } from "@/features/reviews/lists/productReviewsQuery";
import { ProductReviewsDocument } from "@/features/reviews/lists/reviewLists.generated";
import { RatingSummary } from "@/features/reviews/RatingSummary";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { useQuery } from "@/network/hooks/useQuery";
import { Box } from "@/shared/components/box/Box";
import { Button } from "@/shared/components/buttons/Button";
import { HStack, VStack } from "@/shared/components/layout/Stack";
import { ScreenWidthContainer } from "@/shared/components/small-views/ScreenWidthContainer";
import { Text } from "@/shared/components/text/Text";
import { RatingAggregates } from "./RatingAggregates";

const recommended = { sortBy: ProductReviewsSortBy.RECOMMENDED };

/** What buyers say of the product. */
export function ProductDetailsReviews() {
  const { product, reze, reviews, selectedVariant, nonCriticalProductDetailsDeferred } = useProductDetails();
  const navigation = useTovoNavigation();
  const reportImpression = useReportComponentImpression();
  const reportInteraction = useReportAndPerformInteraction();
  const { id: productId, options } = product.value ?? {};
  const { averageRating, totalRatings, totalReviews, totals } = reviews.value ?? {};
  const isShown = !!productId && !!averageRating && !nonCriticalProductDetailsDeferred.value;

  // A single option is one to choose reviews by.
  const [option, ...others] = options ?? [];
  const values = option?.values ?? [];
  const variantFilter =
    option && !others.length && values.length > 1 ? { name: option.name, values } : undefined;
  const selectedOptions = selectedVariant.value?.selectedOptions?.map(({ name, value }) => ({ name, value }));
  const { data } = useQuery(ProductReviewsDocument, {
    variables: productReviewsVariables({
      productId: productId ?? "",
      filters: recommended,
      selectedOptions,
      variantFilter,
    }),
    skip: !isShown || !totalReviews,
    // The page stands without them.
    useDefaultErrorHandling: false,
  });
  if (!isShown) return null;

  const entity = {
    entityType: EntityType.Product,
    entityId: productId,
    averageRating,
    totalReviews: totalReviews ?? 0,
  };
  const params: ProductReviewsParams = {
    productId,
    rezeName: reze.value?.name ?? undefined,
    websiteUrl: reze.value?.websiteUrl ?? undefined,
    selectedOptions,
    variantFilter,
  };
  const openAll = (component: ReviewsUIComponent) =>
    reportInteraction(entity, component, () => navigation.push("ProductReviews", params));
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
        <HStack gap="space-24" alignItems="center">
          <RatingSummary
            averageRating={averageRating}
            totalRatings={totalRatings ?? 0}
            totalReviews={totalReviews ?? 0}
          />
          <Box flex={1}>
            <RatingAggregates totals={totals} totalRatings={totalRatings} />
          </Box>
        </HStack>
        {samples.length > 0 && (
          <ScreenWidthContainer>
            <ReviewsCarousel
              reviews={samples}
              onItemPress={() => openAll(ReviewsUIComponent.ReviewsCarouselItem)}
            />
          </ScreenWidthContainer>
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
