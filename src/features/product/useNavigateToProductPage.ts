import type { RecommendationContext } from "@app/schema";
import { debounce } from "es-toolkit/function/debounce";
import { useMemo } from "react";
import { useCurrentPageData } from "@/core/currentPage/context";
import type { PageType } from "@/core/currentPage/pageType";
import { useNavigateToStorefrontWebview } from "@/features/store/storefront/useNavigateToStorefrontWebview";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";

export interface ProductPageRequest {
  productId: string;
  /** Default: the variant that the product page chooses. */
  variantId?: string;
  /** Of the store. */
  brokerId?: string;
  webUrl?: string;
  productTitle?: string;
  rezeName?: string;
  referralPageType?: PageType | null;
  referralPageValue?: string;
  referralSectionName?: string;
  referralSectionRecommendationContext?: RecommendationContext | null;
  /** Only with both of these the app shows the product itself. */
  rezeHasNativePagesEnabled?: boolean | null;
  isProductDiscoveryEligible?: boolean | null;
}

/** Opens a product from anywhere. Of quick presses in a row only the first counts. */
// TODO(product): the reports, and the mark of pages that the merchant owns.
export function useNavigateToProductPage() {
  const navigation = useTovoNavigation();
  const openStorefront = useNavigateToStorefrontWebview();
  const { getPageType } = useCurrentPageData();
  return useMemo(() => {
    const open = ({
      rezeHasNativePagesEnabled,
      isProductDiscoveryEligible,
      ...product
    }: ProductPageRequest) => {
      if (rezeHasNativePagesEnabled && isProductDiscoveryEligible) {
        navigation.navigate("Product.Details", product);
      } else if (product.webUrl) {
        openStorefront({
          uri: product.webUrl,
          context: product.referralPageType || getPageType(),
          rezeName: product.rezeName || product.productTitle || "",
          // TODO(product): what the cache knows of it.
          variant: { type: "product", id: product.productId, isReferral: false },
        });
      }
    };
    return { navigateToProductPage: debounce(open, 250, { edges: ["leading"] }) };
  }, [navigation, openStorefront, getPageType]);
}
