import { formatMoneyV2 } from "@/core/money";
import { useProductDetails } from "@/features/product/context";
import { Box } from "@/shared/components/box/Box";
import { HStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";

// TODO(product): the rating, the badges, and the names of drops.
export function ProductDetailsTitle() {
  const { product, partialProduct, selectedVariant } = useProductDetails();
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
