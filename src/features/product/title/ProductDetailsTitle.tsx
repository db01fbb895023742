import { formatMoneyV2, formatPercentageDiscount } from "@/core/money";
import { ProductCardRating } from "@/features/feed/cards/product/ProductCardRating";
import { getDiscountBadge } from "@/features/feed/products/badges";
import { useProductDetails } from "@/features/product/context";
import { DropPreregistrationTitle } from "@/features/product/drops/DropPreregistrationTitle";
import { Badge } from "@/shared/components/badge/Badge";
import { Box } from "@/shared/components/box/Box";
import { HStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { LowStockDetails } from "./LowStockDetails";
import { ProductDetailsTitlePlaceholder } from "./ProductDetailsTitlePlaceholder";

/** What it is, what buyers think of it, and what it costs. */
// TODO(product): the offers of the store, and the look at it in the user's own room.
export function ProductDetailsTitle() {
  const { product, partialProduct, selectedVariant, reviews, showDropSection } = useProductDetails();
  const drop = showDropSection.value ? product.value?.productDrop : undefined;
  const rating = reviews.value;
  const variant = selectedVariant.value;
  const title = product.value?.title ?? partialProduct.value?.title;
  const price = variant?.price ?? partialProduct.value?.price;
  const originalPrice = variant ? variant.compareAtPrice : partialProduct.value?.originalPrice;
  if (drop) return <DropPreregistrationTitle productDrop={drop} />;
  if (!title) return <ProductDetailsTitlePlaceholder />;

  const percentageDiscount = formatPercentageDiscount({ price, originalPrice, formatAsPositive: true });
  const isScarce = variant?.availableForSale && variant.stockStatuses?.includes("LOW_STOCK");
  return (
    <Box paddingHorizontal="screen-margin" paddingTop="space-16" gap="space-4">
      <Text variant="headerNormal" accessibilityRole="header">
        {title}
      </Text>
      {!!rating?.totalRatings && !!rating.averageRating && (
        <ProductCardRating averageRating={rating.averageRating} count={rating.totalRatings} />
      )}
      <HStack gap="space-8" alignItems="center" flexWrap="wrap">
        {price && <Text variant="bodyLargeBold">{formatMoneyV2(price)}</Text>}
        {percentageDiscount && (
          <>
            <Text color="text-tertiary" textDecorationLine="line-through">
              {formatMoneyV2(originalPrice)}
            </Text>
            <Badge
              variant="saleFilled"
              text={getDiscountBadge({ percentageDiscount }).label}
              allowTextGrowth
            />
          </>
        )}
      </HStack>
      {isScarce && <LowStockDetails />}
    </Box>
  );
}
