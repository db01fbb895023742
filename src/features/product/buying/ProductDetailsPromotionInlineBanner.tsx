import { useComputed } from "@preact/signals-react";
import { useProductDetails } from "@/features/product/context";
import { PromotionsInlineBanner } from "@/features/promotions/PromotionsInlineBanner";
import { usePromotionInlineContent } from "@/features/promotions/usePromotionInlineContent";

/** The promotion that the product takes part in. */
export function ProductDetailsPromotionInlineBanner() {
  const { product } = useProductDetails();
  const { promotionDisplay, promotionHandle, componentId } = usePromotionInlineContent({
    screenName: "product_details",
    isPageShown: useComputed(() => !!product.value),
  });
  if (!promotionDisplay.value) return null;
  return (
    <PromotionsInlineBanner
      {...promotionDisplay.value}
      testID="PRODUCT_DETAILS_PROMOTION_INLINE_BANNER"
      handle={promotionHandle.value}
      componentId={componentId.value}
    />
  );
}
