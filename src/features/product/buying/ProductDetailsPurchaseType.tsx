import { useProductDetails } from "@/features/product/context";
import { Box, type BoxProps } from "@/shared/components/box/Box";
import { ProductDetailsActions } from "./ProductDetailsActions";
import { PurchaseTypePicker } from "./PurchaseTypePicker";
import { StorefrontWebviewButton } from "./StorefrontWebviewButton";

interface Props extends Omit<BoxProps, "children"> {
  showHorizontalButtons?: boolean;
}

/** The way in which the product is bought. A drop's steps stand in its place while they aren't met. */
export function ProductDetailsPurchaseType({ showHorizontalButtons, ...box }: Props) {
  const { product, selectedVariant, showDropSection, actions } = useProductDetails();
  if (!product.value || showDropSection.value) return null;
  if (product.value.referral) {
    return (
      <Box paddingHorizontal="screen-margin" paddingTop="space-16" {...box}>
        <StorefrontWebviewButton
          isReferral
          rezeName={product.value.reze?.name ?? ""}
          onPress={actions.navigateToStorefrontWebview}
        />
      </Box>
    );
  }
  return selectedVariant.value?.sellingPlanAllocations?.nodes.length ? (
    <PurchaseTypePicker showHorizontalButtons={showHorizontalButtons} />
  ) : (
    <ProductDetailsActions showHorizontalButtons={showHorizontalButtons} {...box} />
  );
}
