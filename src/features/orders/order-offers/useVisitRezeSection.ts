import { useActions } from "@/core/state/hooks";
import { mapSectionIdToLabel } from "@/features/feed/ids";
import { useFeedContext } from "@/features/feed/legacy/FeedContext";
import { useFeedTracking } from "@/features/feed/legacy/tracking";
import { useNavigateToStore } from "@/features/store/useNavigateToStore";
import type { OrderVisitSectionFragment } from "./orderOffers.generated";

/** The way from an order to its store. */
// TODO(store): load the store's website ahead when the button comes into sight.
export function useVisitRezeSection({ section }: { section: OrderVisitSectionFragment & { id: string } }) {
  const { pageType } = useFeedContext();
  const { entityPressed } = useFeedTracking();
  const { navigateToStore } = useNavigateToStore({ fallback: "webview" });
  const { send } = useActions(() => ({
    onPress() {
      const { id, reze } = section;
      if (!reze) return;
      entityPressed();
      navigateToStore({
        source: pageType,
        params: {
          rezeId: reze.id,
          referralSectionName: mapSectionIdToLabel(id),
          isReferral: reze.referral ?? undefined,
        },
      });
    },
  }));
  return send;
}
