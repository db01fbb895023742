import { useState } from "react";
import { TrackingPixel } from "@/analytics/impressions/TrackingPixel";
import { currentLanguageTag, t } from "@/core/i18n/translator";
import { formatMoneyV2, formatPercentageDiscount } from "@/core/money";
import { ProductCardRating } from "@/features/feed/cards/product/ProductCardRating";
import { getDiscountBadge } from "@/features/feed/products/badges";
import { useProductDetails } from "@/features/product/context";
import { DropPreregistrationTitle } from "@/features/product/drops/DropPreregistrationTitle";
import { useProductReviews } from "@/features/product/reviews/useProductReviews";
import { getPostPurchaseOffer } from "@/features/store/offers/offerKinds";
import { usePageTypeOfScreen } from "@/navigation/pageViews/usePageTypeOfScreen";
import { Badge } from "@/shared/components/badge/Badge";
import { Box } from "@/shared/components/box/Box";
import { HIT_SLOP_5 } from "@/shared/components/layout/metrics";
import { HStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { ConditionalTouchable } from "@/shared/components/touchable/ConditionalTouchable";
import { ReviewsUIComponent, useReportProductReviewData } from "@/shop/reviews/componentReports";
import { MAX_STARS, normalizeRating } from "@/shop/reviews/rating";
import { AggregatedDiscounts } from "./AggregatedDiscounts";
import { ArButton } from "./ArButton";
import { LowStockDetails } from "./LowStockDetails";
import { ProductDetailsTitlePlaceholder } from "./ProductDetailsTitlePlaceholder";
import { ProductDiscountOfferBanner } from "./ProductDiscountOfferBanner";

/** What it is, what buyers think of it, what it costs, and what comes with buying it. */
export function ProductDetailsTitle() {
  const { product, partialProduct, selectedVariant, reze, showDropSection } = useProductDetails();
  const drop = showDropSection.value ? product.value?.productDrop : undefined;
  const title = product.value?.title ?? partialProduct.value?.title;
  if (drop) return <DropPreregistrationTitle productDrop={drop} />;
  if (!title) return <ProductDetailsTitlePlaceholder />;

  const variant = selectedVariant.value;
  const isScarce = variant?.availableForSale && variant.stockStatuses?.includes("LOW_STOCK");
  const offer = getPostPurchaseOffer(product.value?.offers) ?? getPostPurchaseOffer(reze.value?.offers);
  return (
    <Box paddingHorizontal="screen-margin" paddingTop="space-16" gap="space-4">
      <HStack gap="space-12" alignItems="flex-start">
        <Text variant="headerNormal" accessibilityRole="header" flex={1}>
          {title}
        </Text>
        <ArButton />
      </HStack>
      <Rating />
      <Price />
      {isScarce && <LowStockDetails />}
      {offer && (
        <Box marginTop="space-8">
          <ProductDiscountOfferBanner offer={offer} />
        </Box>
      )}
    </Box>
  );
}

function Rating() {
  const { reviews } = useProductDetails();
  const { entity, openAll } = useProductReviews();
  const pageType = usePageTypeOfScreen();
  const report = useReportProductReviewData();
  const { averageRating, totalRatings } = reviews.value ?? {};
  if (!totalRatings || !averageRating) return null;
  return (
    <TrackingPixel
      id={`title-rating-${entity.entityId}`}
      onImpression={() => {
        // A card doesn't know all that is reported.
        if (entity.entityId) report(entity, pageType, ReviewsUIComponent.ReviewsStarsSummary);
      }}
    >
      <ConditionalTouchable
        accessibilityLabel={t("Reviews.DisplayRating.RatedStars", {
          stars: normalizeRating(averageRating, currentLanguageTag),
          total: MAX_STARS,
        })}
        hitSlop={HIT_SLOP_5}
        onPress={entity.totalReviews ? () => openAll(ReviewsUIComponent.ReviewsStarsSummary) : undefined}
      >
        <ProductCardRating averageRating={averageRating} count={totalRatings} />
      </ConditionalTouchable>
    </TrackingPixel>
  );
}

function Price() {
  const { partialProduct, selectedVariant, productDiscount } = useProductDetails();
  const [priceWidth, setPriceWidth] = useState<number>();
  const variant = selectedVariant.value;
  const discount = productDiscount.value;
  const price = variant?.price ?? partialProduct.value?.price;
  const originalPrice = variant ? variant.compareAtPrice : partialProduct.value?.originalPrice;
  const percentageDiscount = formatPercentageDiscount({ price, originalPrice, formatAsPositive: true });
  return (
    <HStack gap="space-8" alignItems="center" flexWrap="wrap">
      {price && (
        <Text variant="bodyLargeBold" onLayout={({ nativeEvent }) => setPriceWidth(nativeEvent.layout.width)}>
          {formatMoneyV2(price)}
        </Text>
      )}
      {percentageDiscount && (
        <>
          <Text color="text-tertiary" textDecorationLine="line-through">
            {formatMoneyV2(originalPrice)}
          </Text>
          <Badge variant="saleFilled" text={getDiscountBadge({ percentageDiscount }).label} allowTextGrowth />
        </>
      )}
      {discount && (
        <AggregatedDiscounts
          text={discount.shortDescription ?? discount.code ?? ""}
          bottomSheetTitle={discount.detailsTitle ?? discount.shortDescription ?? ""}
          bottomSheetDescription={discount.detailsSubtitle}
          code={discount.code}
          constraints={discount.constraints}
          discountId={discount.id}
          animateDiscountPrice={!!partialProduct.value}
          priceWidth={priceWidth}
        />
      )}
    </HStack>
  );
}
