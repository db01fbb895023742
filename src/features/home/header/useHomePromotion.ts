import { type ReadonlySignal, useComputed } from "@preact/signals-react";
import { usePromotionInPlace } from "@/features/promotions/usePromotionInPlace";
import { usePromotionsScreenHeader } from "@/features/promotions/usePromotionsScreenHeader";

interface Options {
  /** The shopping event has its banner there. */
  isPlaceTaken: ReadonlySignal<boolean>;
  isFeedShown: ReadonlySignal<boolean>;
}

/** What home advertises at its top, and whether that is known. */
export function useHomePromotion({ isPlaceTaken, isFeedShown }: Options) {
  const { promotionsScreenHeader, promotionHandle, data, error } = usePromotionsScreenHeader({
    screenName: "home",
    skip: isPlaceTaken.value,
  });
  return {
    promotionsScreenHeader: usePromotionInPlace(promotionsScreenHeader, isFeedShown),
    promotionHandle,
    isKnown: useComputed(() => isPlaceTaken.value || !!data.value || !!error.value),
  };
}
