import type { PageType } from "@/core/currentPage/pageType";
import { whenIdle } from "@/core/lib/whenIdle";
import { useActions } from "@/core/state/hooks";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { useMiniAppContext } from "@/shop/minis/useMiniAppContext";
import { useStorefrontWebView } from "./storefrontWebViews";
import { useStorefrontWebViewPreloadExperiment } from "./useStorefrontWebViewPreloadExperiment";

export interface StorefrontWebViewParams {
  /** The store's website, one of its products there, or a checkout. */
  uri: string;
  /** The page that opens it. */
  context: PageType;
  rezeName: string;
  variant: { type: "store" | "product" | "checkout"; id: string; isReferral: boolean };
  /** Keeps the address's own query. */
  allowUriQueryParams?: boolean;
  /** Doesn't sign the shopper in to the wallet. */
  disablePayAuthentication?: boolean;
  productNavigationId?: string;
  isReferral?: boolean;
}

/** Opens a merchant's own page over the app. Without an address it does nothing. */
export function useNavigateToStorefrontWebview() {
  const navigation = useTovoNavigation();
  const { isRenderedInMini } = useMiniAppContext();
  const { open } = useStorefrontWebView();
  const { enabled, syncExperimentExposure } = useStorefrontWebViewPreloadExperiment();

  return useActions(() => ({
    navigateToStorefrontWebview(params: StorefrontWebViewParams) {
      if (!params.uri) return;
      if (isRenderedInMini) {
        whenIdle(() => navigation.navigate("StorefrontWebview", params));
        return;
      }
      syncExperimentExposure();
      if (enabled) open(params);
      else {
        const target = { presentation: "fullScreenModal", screen: "StorefrontWebview", params };
        whenIdle(() => navigation.navigate("Modals", target));
      }
    },
  })).send.navigateToStorefrontWebview;
}
