import { t } from "@/core/i18n/translator";
import { useProductDetails } from "@/features/product/context";
import { deliverySummary } from "@/features/product/shipping/deliverySummary";
import { useChangeShippingAddress } from "@/features/product/shipping/useChangeShippingAddress";
import { Text } from "@/shared/components/text/Text";
import { ProductInfoRow } from "./ProductInfoRow";

/** When the merchant's delivery comes and what it costs. A press changes where it goes. */
export function ProductShippingInfoRow() {
  const { shippingData } = useProductDetails();
  const changeAddress = useChangeShippingAddress();
  const facts = shippingData.value;
  if (!facts?.requiresShipping) return null;
  const summary = deliverySummary(facts);
  return (
    <ProductInfoRow
      icon="shipment"
      accessibilityLabel={`${summary}. ${t("BuyerAddress.ShippingLocationCta.AccessibilityHint")}`}
      onPress={changeAddress}
    >
      <Text variant="bodySmall" color="text-secondary" flexShrink={1}>
        {summary}
      </Text>
    </ProductInfoRow>
  );
}
