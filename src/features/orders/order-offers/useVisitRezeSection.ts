import { useActions } from "@/core/state/hooks";
import { mapSectionIdToLabel } from "@/features/feed/ids";
import { useFeedContext } from "@/features/feed/legacy/FeedContext";
import { useFeedTracking } from "@/features/feed/legacy/tracking";
import { useNavigateToStore } from "@/features/store/useNavigateToStore";
import type { OrderVisitSectionFragment } from "./orderOffers.generated";

/** The way from an order to its store. */
export function useVisitRezeSection({ section }: { section: OrderVisitSectionFragment & { id: string } }) {
  const { pageType } = useFeedContext();
  const { entityPressed } = useFeedTracking();
  const { navigateToStore, preloadStore } = useNavigateToStore({ fallback: "webview" });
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
      if (store) preloadStore(store);
    },
  })).send;
}
