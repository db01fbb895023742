import { formatMoneyV2 } from "@/core/money";
import { ProductCardRating } from "@/features/feed/cards/product/ProductCardRating";
import { useProductDetails } from "@/features/product/context";
import { Box } from "@/shared/components/box/Box";
import { HStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";

/** What it is, what buyers think of it, and what it costs. */
// TODO(product): the badges, and the names of drops.
export function ProductDetailsTitle() {
  const { product, partialProduct, selectedVariant, reviews } = useProductDetails();
  const rating = reviews.value;
  const title = product.value?.title ?? partialProduct.value?.title;
  const price = selectedVariant.value?.price ?? partialProduct.value?.price;
  const before = selectedVariant.value
    ? selectedVariant.value.compareAtPrice
    : partialProduct.value?.originalPrice;
  return (
    <Box paddingHorizontal="screen-margin" paddingTop="space-16" gap="space-4">
      <Text variant="headerNormal" accessibilityRole="header">
        {title}
      </Text>
      {!!rating?.totalRatings && !!rating.averageRating && (
        <ProductCardRating averageRating={rating.averageRating} count={rating.totalRatings} />
      )}
      <HStack gap="space-8">
        {price && <Text variant="bodyLargeBold">{formatMoneyV2(price)}</Text>}
        {before && (
          <Text variant="bodyLarge" color="text-tertiary" textDecorationLine="line-through">
            {formatMoneyV2(before)}
          </Text>
        )}
      </HStack>
    </Box>
  );
}
