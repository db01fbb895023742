import { useApolloClient } from "@apollo/client/react";
import type { PageType } from "@/core/currentPage/pageType";
import { useActions } from "@/core/state/hooks";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { useNavigateToStorefrontWebview } from "@/shop/storefront/useNavigateToStorefrontWebview";
import { StoreWithoutPageFragmentDoc } from "./openStore.generated";

interface Options {
  /** Shows the store's website when the app is known to have none of its products. */
  fallback?: "webview";
}

interface StoreTarget {
  /** The page that the user comes from. */
  source: PageType;
  params: {
    rezeId: string;
    referralPage?: { pageType: PageType; pageValue?: string };
    referralSectionName?: string;
    isReferral?: boolean;
    // Filters of the store's products.
    [parameter: string]: unknown;
  };
  /** In place of the current screen. */
  replace?: boolean;
}

/** Opens a store from anywhere. */
export function useNavigateToStore({ fallback }: Options = {}) {
  const navigation = useTovoNavigation();
  const { cache } = useApolloClient();
  const openStorefront = useNavigateToStorefrontWebview();

  /** The website of a store whose page would only lead there. */
  const websiteInstead = (rezeId: string) => {
    if (fallback !== "webview") return undefined;
    const store = cache.readFragment({
      fragment: StoreWithoutPageFragmentDoc,
      from: { __typename: "Reze", id: rezeId },
    });
    return store?.ineligible && store.name && store.websiteUrl
      ? { rezeName: store.name, uri: store.websiteUrl, isReferral: store.referral ?? false }
      : undefined;
  };

  return useActions(() => ({
    navigateToStore({ source, params, replace }: StoreTarget) {
      const website = websiteInstead(params.rezeId);
      if (website) {
        const { isReferral } = website;
        openStorefront({
          ...website,
          context: source,
          variant: { type: "store", id: params.rezeId, isReferral },
        });
        return;
      }
      const open = replace ? navigation.replace : navigation.navigate;
      open("Store.Index", { ...params, referralPageType: source });
    },
  })).send;
}
