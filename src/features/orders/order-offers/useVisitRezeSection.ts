import { useActions } from "@/core/state/hooks";
import { mapSectionIdToLabel } from "@/features/feed/ids";
import { useFeedContext } from "@/features/feed/legacy/FeedContext";
import { useFeedTracking } from "@/features/feed/legacy/tracking";
import { useLazyStorePrefetch } from "@/features/store/useLazyStorePrefetch";
import { useNavigateToStore } from "@/shop/store/useNavigateToStore";
import type { OrderVisitSectionFragment } from "./orderOffers.generated";

/** The way from an order to its store. */
export function useVisitRezeSection({ section }: { section: OrderVisitSectionFragment & { id: string } }) {
  const { pageType } = useFeedContext();
  const { entityPressed } = useFeedTracking();
  const { navigateToStore } = useNavigateToStore({ fallback: "webview" });
  const { prefetch } = useLazyStorePrefetch();
  const { id, reze } = section;
  const store = reze && {
    source: pageType,
    params: {
      rezeId: reze.id,
      referralSectionName: mapSectionIdToLabel(id),
      isReferral: reze.referral ?? undefined,
    },
  };
  return useActions(() => ({
    onPress() {
      if (!store) return;
      entityPressed();
      navigateToStore(store);
    },
    preloadStore() {
      if (store) prefetch(store.params.rezeId);
    },
  })).send;
}
