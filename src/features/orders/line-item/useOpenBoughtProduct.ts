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

/** Gives the function that leads from something bought to its page, so that it can be bought again. */
export function useOpenBoughtProduct() {
  const { getPageType } = useCurrentPageData();
  const { navigateToProductPage } = useNavigateToProductPage();
  return (item: BoughtProductFragment, { orderId, reze, referralSectionName }: Purchase) => {
    const { corvaneProductId, corvaneVariantId, productTitle, discoveryProduct } = item;
    if (!corvaneProductId) return;
    const referralPageType = getPageType();
    const url = discoveryProduct?.url;
    navigateToProductPage({
      productId: corvaneProductId,
      variantId: corvaneVariantId ?? undefined,
      productTitle: productTitle ?? undefined,
      webUrl: url ? addQueryString({ baseUrl: url, key: "context", value: referralPageType }) : undefined,
      brokerId: reze?.id,
      referralPageType,
      referralPageValue: orderId,
      referralSectionName,
      rezeHasNativePagesEnabled: reze?.nativeProductPagesEnabled,
      isProductDiscoveryEligible: true,
    });
  };
}
