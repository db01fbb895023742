import { useEffect, useMemo, useState } from "react";
import type { PageType } from "@/core/currentPage/pageType";
import { usePayUrl } from "@/features/pay/payUrl/usePayUrl";
import { useAuthentication } from "@/network/session/authentication";
import { followRedirects } from "@/platform/webPage/followRedirects";
import { getUrlWithAttributionParams } from "@/shop/storefront/attributionUrl";

interface Options {
  context: PageType;
  disablePayAuthentication?: boolean;
  allowUriQueryParams?: boolean;
}

/** What to load for a store's page, so that the store knows where the shopper comes from, and the wallet who it is. */
export function useStorefrontPreauthUrl(
  storefrontUrl: string,
  { context, disablePayAuthentication = false, allowUriQueryParams }: Options,
) {
  const { url: redirectUrl, isLoading } = useRedirectPermanentUrl(storefrontUrl);
  const { userId } = useAuthentication();
  const attributionUrl = useMemo(() => {
    if (!redirectUrl) return undefined;
    try {
      return getUrlWithAttributionParams({
        url: redirectUrl,
        userId: userId.peek(),
        context,
        allowUriQueryParams,
      });
    } catch {
      // No address that could carry more.
      return undefined;
    }
  }, [redirectUrl, userId, context, allowUriQueryParams]);
  const { payUrl, loading } = usePayUrl(disablePayAuthentication ? undefined : attributionUrl);

  return {
    redirectUrl,
    attributionUrl,
    webviewSourceUrl: payUrl ?? attributionUrl ?? storefrontUrl,
    loading: loading || isLoading,
  };
}

function useRedirectPermanentUrl(storefrontUrl: string) {
  const [found, setFound] = useState<{ from: string; url: string }>();
  useEffect(() => {
    let isWanted = true;
    void followRedirects(storefrontUrl).then((url) => {
      if (isWanted) setFound({ from: storefrontUrl, url });
    });
    return () => {
      isWanted = false;
    };
  }, [storefrontUrl]);
  const isLoading = !found || found.from !== storefrontUrl;
  return { url: isLoading ? undefined : found.url, isLoading };
}
