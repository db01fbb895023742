import { useMemo } from "react";
import type { PageType } from "@/core/currentPage/pageType";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";

interface Options {
  /** Shows the store's website when the app can't show the store itself. */
  fallback?: "webview";
  /** Of the mini that opens the store. */
  miniAppId?: string;
}

export interface StoreTarget {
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
// TODO(store): the website for a store that the app can't show, and loading ahead.
export function useNavigateToStore(_options?: Options) {
  const navigation = useTovoNavigation();
  return useMemo(
    () => ({
      navigateToStore({ source, params, replace }: StoreTarget) {
        const open = replace ? navigation.replace : navigation.navigate;
        open("Store.Index", { ...params, source });
      },
    }),
    [navigation],
  );
}
