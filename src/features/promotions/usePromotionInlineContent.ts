import { type ReadonlySignal, useComputed } from "@preact/signals-react";
import { useReadyWithin } from "@/core/state/useReadyWithin";
import { useQuerySignal } from "@/network/hooks/useQuerySignal";
import { PromotionsInlineContentDocument } from "./promotions.generated";
import { usePromotionInPlace } from "./usePromotionInPlace";

interface Options {
  screenName: "cart" | "product_details";
  /** What stands below the promotion can be pressed. */
  isPageShown: ReadonlySignal<boolean>;
  /** Milliseconds that the page waits for it, until `isReady`. */
  patience?: number;
}

/** The promotion that a page tells of in one line. */
export function usePromotionInlineContent({ screenName, isPageShown, patience = 0 }: Options) {
  const { data, error } = useQuerySignal(PromotionsInlineContentDocument, {
    variables: { screenName },
    fetchPolicy: "cache-and-network",
    // Nobody misses it.
    useDefaultErrorHandling: false,
  });
  const first = useComputed(() =>
    data.value?.promotions?.nodes.find(({ display }) => display?.__typename === "PromotionsInlineBanner"),
  );
  const isReady = useReadyWithin(
    patience,
    useComputed(() => !!data.value || !!error.value),
  );
  const promotion = usePromotionInPlace(
    first,
    useComputed(() => isReady.value && isPageShown.value),
  );
  const promotionDisplay = useComputed(() => {
    const display = promotion.value?.display;
    return display?.__typename === "PromotionsInlineBanner" ? display : undefined;
  });
  return {
    promotionDisplay,
    promotionHandle: useComputed(() => promotion.value?.handle),
    componentId: useComputed(() => promotionDisplay.value?.componentId ?? undefined),
    isReady,
  };
}
