import { useQuillet } from "@/analytics/useQuillet";
import { InteractionType } from "@/analytics/vocabulary";
import { safeParseInt } from "@/core/lib/integers";
import { useActions } from "@/core/state/hooks";
import { onlineStoreParams } from "@/features/store/menu/useVisitOnlineStore";
import type { StoreReze } from "@/features/store/page/context";
import { getRezeReviewsAnalytics } from "@/features/store/page/reviewsAnalytics";
import { useSheet } from "@/shared/components/sheets/useSheet";
import { useMiniAppContext } from "@/shop/minis/useMiniAppContext";
import { MerchantLockupRatingInfo } from "@/shop/reviews/MerchantLockupRatingInfo";
import { useStorefrontWebView } from "@/shop/storefront/storefrontWebViews";
import { useStorefrontWebViewPreloadExperiment } from "@/shop/storefront/useStorefrontWebViewPreloadExperiment";
import { OverflowSheet } from "./OverflowSheet";

interface Options {
  rezeId: string;
  /** It may still be on its way. */
  store: StoreReze | undefined;
}

/** Opens a sheet with what there is to know and to do about a store. */
export function useStoreOverflowPress({ rezeId, store }: Options) {
  const { reportEvent } = useQuillet();
  const showSheet = useSheet({ forceMaxHeightToSafeArea: true });
  const { preload } = useStorefrontWebView();
  const { enabled: loadsAhead } = useStorefrontWebViewPreloadExperiment();
  const { isRenderedInMini } = useMiniAppContext();
  return useActions(() => ({
    onOverflowPress() {
      const { name, websiteUrl, referral, productReviewAnalytics, visualTheme } = store ?? {};
      const reviews = getRezeReviewsAnalytics(productReviewAnalytics);
      const website = onlineStoreParams({
        rezeId,
        rezeName: name,
        websiteUrl,
        isReferral: referral ?? false,
      });
      if (website && loadsAhead) preload(website);
      showSheet((dismiss) => <OverflowSheet {...{ rezeId, dismiss }} offersMinis={!isRenderedInMini} />, {
        header: {
          title: name ?? "",
          subtitle: reviews.showReviewsAnalytics ? (
            <MerchantLockupRatingInfo
              averageRating={reviews.averageRating}
              totalProductRatings={reviews.totalRatings}
            />
          ) : undefined,
          avatarImage: visualTheme?.logoImage,
        },
      });
      reportEvent({
        type: "entity_interaction",
        brokerId: safeParseInt(rezeId),
        entityId: "",
        entityType: "",
        interactionType: InteractionType.RezeOverflowTapped,
      });
    },
  })).send;
}
