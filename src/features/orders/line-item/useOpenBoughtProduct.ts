import { useCurrentPageData } from "@/core/currentPage/context";
import { addQueryString } from "@/core/url";
import { useNavigateToProductPage } from "@/shop/product/useNavigateToProductPage";
import type { BoughtProductFragment } from "./useOpenBoughtProduct.generated";

interface Purchase {
  orderId?: string;
  /** That sold it. */
  reze: { id: string; nativeProductPagesEnabled: boolean | null } | null | undefined;
  /** That led to the page with the purchase. */
  referralSectionName?: string;
}

/** Not everything that was bought has a page, such as what came from a store outside the app. */
export function hasProductPage({ discoveryProduct }: BoughtProductFragment, reze: Purchase["reze"]) {
  if (!discoveryProduct) return false;
  const isInApp = reze?.nativeProductPagesEnabled && discoveryProduct.isProductDiscoveryEligible;
  return Boolean(isInApp || discoveryProduct.url);
}

/** Gives the function that leads from something bought to its page, so that it can be bought again. */
export function useOpenBoughtProduct() {
  const { getPageType } = useCurrentPageData();
  const { navigateToProductPage } = useNavigateToProductPage();
  return (item: BoughtProductFragment, { orderId, reze, referralSectionName }: Purchase) => {
    const { corvaneVariantId, productTitle, discoveryProduct } = item;
    if (!discoveryProduct) return;
    const referralPageType = getPageType();
    const { id: productId, url, isProductDiscoveryEligible } = discoveryProduct;
    navigateToProductPage({
      productId,
      variantId: corvaneVariantId ?? undefined,
      productTitle: productTitle ?? undefined,
      webUrl: url ? addQueryString({ baseUrl: url, key: "context", value: referralPageType }) : undefined,
      brokerId: reze?.id,
      referralPageType,
      referralPageValue: orderId,
      referralSectionName,
      rezeHasNativePagesEnabled: reze?.nativeProductPagesEnabled,
      isProductDiscoveryEligible,
    });
  };
}
