import { t } from "@/core/i18n/translator";
import { useProductDetails } from "@/features/product/context";
import { useProductDetailsReportingProvider } from "@/features/product/reports/reportingContext";
import { Box } from "@/shared/components/box/Box";
import { QuantityPicker } from "@/shared/components/quantity-picker/QuantityPicker";
import { determineMaxQuantity } from "@/shop/product/maxQuantity";

/** How many to buy. */
export function ProductDetailsQuantityPicker() {
  const details = useProductDetails();
  const { quantityInteraction } = useProductDetailsReportingProvider();
  const { quantity, showVariantPicker } = details;
  const { referral, requiresSellingPlan } = details.product.value ?? {};
  const { remaining, maximumPerUser } = details.quantityLimits.value;
  const variant = details.selectedVariant.value;
  const hasNoChoice = remaining === 0 || (remaining === 1 && maximumPerUser === 1);
  const isSoldElsewhere = details.optedOutOfNativeSubscriptions.value && requiresSellingPlan;
  if (!variant || referral || details.showDropSection.value || hasNoChoice || isSoldElsewhere) return null;
  return (
    <Box
      testID="ProductQuantityPicker"
      paddingHorizontal="screen-margin"
      paddingTop={showVariantPicker.value ? "space-8" : "space-16"}
    >
      <QuantityPicker
        label={t("Products.Quantity")}
        quantity={quantity.value}
        maxQuantity={remaining ?? determineMaxQuantity(variant)}
        disabled={!variant.availableForSale}
        onQuantityChange={(chosen, userInitiated) => {
          // An emptied field is on its way to another number.
          if (chosen < 1 || chosen === quantity.peek()) return;
          if (userInitiated) quantityInteraction(quantity.peek(), chosen);
          quantity.value = chosen;
        }}
      />
    </Box>
  );
}
