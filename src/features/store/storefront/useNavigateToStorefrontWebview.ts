import { useCallback } from "react";
import type { PageType } from "@/core/currentPage/pageType";
import { useOpenInAppLink } from "@/shared/components/in-app-link/useOpenInAppLink";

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

/** Opens a merchant's own page over the app. */
// TODO(store): the web view. Until then the page opens in the in-app browser.
export function useNavigateToStorefrontWebview() {
  const openInAppLink = useOpenInAppLink();
  return useCallback(
    ({ uri }: StorefrontWebViewParams) => {
      if (uri) void openInAppLink(uri);
    },
    [openInAppLink],
  );
}
