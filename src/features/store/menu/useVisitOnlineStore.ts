import { PageType } from "@/core/currentPage/pageType";
import { useNavigateToStorefrontWebview } from "@/shop/storefront/useNavigateToStorefrontWebview";

export interface OnlineStore {
  rezeId: string;
  rezeName: string | null | undefined;
  websiteUrl: string | null | undefined;
  isReferral: boolean;
}

/** For a store's own website; nothing for a store without one. */
export const onlineStoreParams = ({ rezeId, rezeName, websiteUrl, isReferral }: OnlineStore) =>
  websiteUrl && rezeName
    ? {
        rezeName,
        uri: websiteUrl,
        context: PageType.Store,
        isReferral,
        variant: { type: "store", id: rezeId, isReferral } as const,
      }
    : undefined;

/** Gives what opens a store's own website, where there is one. */
export function useVisitOnlineStore(store: OnlineStore) {
  const openStorefront = useNavigateToStorefrontWebview();
  const params = onlineStoreParams(store);
  return params && (() => openStorefront(params));
}
