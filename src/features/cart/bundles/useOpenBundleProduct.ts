import { useCallback } from "react";
import type { BundleCardVariantFragment } from "@/shop/product/bundles.generated";
import { useNavigateToProductPage } from "@/shop/product/useNavigateToProductPage";

/** Gives what opens the page of a bundle, or of one of its products. */
export function useOpenBundleProduct(referralSectionName: string) {
  const { navigateToProductPage } = useNavigateToProductPage();
  return useCallback(
    ({ id, product }: BundleCardVariantFragment) => {
      if (!product) return;
      const { reze } = product;
      navigateToProductPage({
        productId: product.id,
        variantId: id,
        brokerId: reze?.id,
        webUrl: product.url ?? undefined,
        productTitle: product.title ?? undefined,
        rezeName: reze?.name ?? undefined,
        rezeHasNativePagesEnabled: reze?.nativeProductPagesEnabled,
        isProductDiscoveryEligible: product.isProductDiscoveryEligible,
        referralSectionName,
      });
    },
    [navigateToProductPage, referralSectionName],
  );
}
