import { useApolloClient } from "@apollo/client/react";
import { debounce } from "es-toolkit/function/debounce";
import { useBuyerEvent } from "@/analytics/buyerEvents/useBuyerEvent";
import { analyticsSharedPayload } from "@/analytics/payload/sharedPayload";
import { useQuillet } from "@/analytics/useQuillet";
import { PageType } from "@/core/currentPage/pageType";
import { useActions, useConst } from "@/core/state/hooks";
import type { ProductPageParams } from "@/features/product/context";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { useOpenInAppLink } from "@/shared/components/in-app-link/useOpenInAppLink";
import { useMiniAppContext } from "@/shop/minis/useMiniAppContext";
import { useNavigateToStorefrontWebview } from "@/shop/storefront/useNavigateToStorefrontWebview";
import { ProductReferralFragmentDoc } from "./useNavigateToProductPage.generated";

export interface ProductPageRequest extends Omit<ProductPageParams, "fromMerchantOwnedSurface"> {
  /** Only with both of these the app shows the product itself. */
  rezeHasNativePagesEnabled?: boolean | null;
  isProductDiscoveryEligible?: boolean | null;
  /** Where the app doesn't: the store's own page within the app (the default), or in a browser over it. */
  shouldUseAuthenticatedStorefrontWebview?: boolean;
}

/** Milliseconds. */
const BETWEEN_PRESSES = 250;

const merchantOwnedPages: readonly PageType[] = [
  PageType.AllMerchantReviewsDisplay,
  PageType.CollectionDetails,
  PageType.ProductListing,
  PageType.Store,
  PageType.StorefrontWebview,
];
/** Pages that belong to one store alone. */
export const isMerchantOwnedSurface = (pageType: PageType) => merchantOwnedPages.includes(pageType);

/** Opens a product from anywhere. Of quick presses in a row only the first counts. */
export function useNavigateToProductPage() {
  const navigation = useTovoNavigation();
  const { cache } = useApolloClient();
  const { isRenderedInMini, handle } = useMiniAppContext();
  const { reportEvent, page } = useQuillet();
  const { pageViewed } = useBuyerEvent();
  const openStorefront = useNavigateToStorefrontWebview();
  const openInAppLink = useOpenInAppLink();

  /** A product that a store's own product leads to is still seen at that store's. */
  function isAtStore(referrer: PageType, brokerId: string | undefined) {
    if (isMerchantOwnedSurface(referrer)) return true;
    if (referrer !== PageType.Product) return false;
    const shown = navigation.getCurrentRoute()?.params as ProductPageParams | undefined;
    return shown?.fromMerchantOwnedSurface === true && shown.brokerId === brokerId;
  }

  /** The browser's page has no page view of its own. */
  function reportExternalPage(referrer: PageType, { productId, referralSectionName }: ProductPageParams) {
    const previousPageViewUuid = page.getReferralPageViewUuid();
    const shown = { pageType: PageType.ProductExternal, pageValue: productId };
    reportEvent({
      type: "page_load",
      ...shown,
      pageViewUuid: page.getPageViewUuid(),
      previousPageType: referrer,
      previousPageViewUuid,
      previousSectionName: referralSectionName,
    });
    const previousPageValue = page.getReferralPageValue();
    pageViewed({ previousPageType: referrer, previousPageValue, previousPageViewUuid }, shown);
  }

  const { send } = useActions(() => ({
    open({
      rezeHasNativePagesEnabled,
      isProductDiscoveryEligible,
      shouldUseAuthenticatedStorefrontWebview = true,
      ...params
    }: ProductPageRequest) {
      const { productId, brokerId, webUrl } = params;
      const referrer = params.referralPageType || page.getPageType();
      if (rezeHasNativePagesEnabled && isProductDiscoveryEligible) {
        if (isRenderedInMini) {
          reportEvent({
            type: "minis_view_product_page",
            miniId: handle,
            productId,
            referringPageName: referrer,
            installDeviceId: analyticsSharedPayload.isReady ? analyticsSharedPayload.deviceId : undefined,
          });
        }
        const mark = isAtStore(referrer, brokerId) && { fromMerchantOwnedSurface: true };
        navigation.navigate("Product.Details", { ...params, ...mark });
      } else if (webUrl && shouldUseAuthenticatedStorefrontWebview) {
        const known = cache.readFragment({
          id: `DiscoveryProduct:${productId}`,
          fragment: ProductReferralFragmentDoc,
        });
        openStorefront({
          uri: webUrl,
          context: referrer,
          rezeName: params.rezeName || params.productTitle || "",
          variant: { type: "product", id: productId, isReferral: known?.referral ?? false },
        });
      } else if (webUrl) {
        reportExternalPage(referrer, params);
        void openInAppLink(webUrl);
      }
    },
  }));
  return useConst(() => ({
    navigateToProductPage: debounce(send.open, BETWEEN_PRESSES, { edges: ["leading"] }),
  }));
}
