import { t } from "@/core/i18n/translator";
import { type QuantityLimits, useProductDetails } from "@/features/product/context";
import { Box } from "@/shared/components/box/Box";
import { Text } from "@/shared/components/text/Text";

/** How many of the product each user may buy. */
export function ProductDetailsLimitedQuantityInfo() {
  const { quantityLimits, showDropSection, optedOutOfNativeSubscriptions, product } = useProductDetails();
  const isSoldElsewhere = optedOutOfNativeSubscriptions.value && product.value?.requiresSellingPlan;
  const text = limitText(quantityLimits.value);
  if (!text || showDropSection.value || isSoldElsewhere) return null;
  return (
    <Box paddingHorizontal="screen-margin" marginTop="space-16">
      <Text testID="quantity-limited-product-info" variant="bodyTitleSmall" textAlign="center">
        {text}
      </Text>
    </Box>
  );
}

function limitText({ maximumPerUser: quantity, remaining }: QuantityLimits) {
  if (quantity == null || remaining == null) return undefined;
  if (remaining === 0) return t("Products.QuantityLimit.AlreadyOrderThisLimitedItem");
  if (quantity === 1) return t("Products.QuantityLimit.LimitOnePerUser");
  return quantity > 1 ? t("Products.QuantityLimit.LimitOneOrMorePerUser", { quantity }) : undefined;
}
