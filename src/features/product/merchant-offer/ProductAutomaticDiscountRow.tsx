import { useProductDetails } from "@/features/product/context";
import { useAggregatedDiscountSheet } from "@/features/product/title/useAggregatedDiscountSheet";
import { Text } from "@/shared/components/text/Text";
import { ProductInfoRow } from "./ProductInfoRow";

/** What the merchant takes off. */
export function ProductAutomaticDiscountRow() {
  const { productDiscount } = useProductDetails();
  const showDiscount = useAggregatedDiscountSheet();
  const discount = productDiscount.value;
  if (!discount) return null;
  const { id, detailsTitle, detailsSubtitle, code, constraints } = discount;
  const shortDescription = discount.shortDescription ?? "";
  return (
    <ProductInfoRow
      icon="tag"
      accessibilityLabel={shortDescription}
      onPress={() =>
        showDiscount({
          discountId: id,
          title: detailsTitle || shortDescription,
          subtitle: detailsSubtitle,
          code,
          constraints,
        })
      }
    >
      <Text variant="bodySmall" color="text-secondary" flexShrink={1}>
        {shortDescription}
      </Text>
    </ProductInfoRow>
  );
}
