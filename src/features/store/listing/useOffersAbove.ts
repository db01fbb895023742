import { useComputed, useSignal } from "@preact/signals-react";
import { useLayoutEffect } from "react";
import { useReadyWithin } from "@/core/state/useReadyWithin";
import { usePromotionInPlace } from "@/features/promotions/usePromotionInPlace";
import { useRezeOffers } from "@/features/store/offers/useRezeOffers";
import { useHasResults } from "@/features/store/search/useHasResults";

export type Offers = Pick<ReturnType<typeof useRezeOffers>, "postPurchaseOffer" | "automaticDiscountOffer">;

/** Milliseconds that the products wait for the offers. */
const PATIENCE = 1000;

/** What buying from a store saves, for the place above its products: those wait until `areReady`. */
export function useOffersAbove(rezeId: string) {
  const { postPurchaseOffer, automaticDiscountOffer, loading } = useRezeOffers(rezeId, {
    // The products can be shown without them.
    useDefaultErrorHandling: false,
  });
  const offers = useSignal<Offers | undefined>(undefined);
  const areKnown = useSignal(false);
  useLayoutEffect(() => {
    offers.value =
      postPurchaseOffer || automaticDiscountOffer ? { postPurchaseOffer, automaticDiscountOffer } : undefined;
    areKnown.value = !loading;
  }, [offers, areKnown, postPurchaseOffer, automaticDiscountOffer, loading]);

  const areReady = useReadyWithin(PATIENCE, areKnown);
  const hasResults = useHasResults();
  const isListShown = useComputed(() => areReady.value && hasResults.value);
  return { offers: usePromotionInPlace(offers, isListShown).value, areReady: areReady.value };
}
