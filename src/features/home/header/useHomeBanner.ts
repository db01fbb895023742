import { type ReadonlySignal, useComputed, useSignal } from "@preact/signals-react";
import { useLayoutEffect } from "react";
import {
  useHomeHeaderAnimation,
  useShoppingEventBannerEnabled,
} from "@/features/shopping-event/banner/headerAnimation";
import { useRoomAbove } from "@/navigation/chrome/useRoomAbove";

/** Whether the shopping event has its banner above the feed, and whether the feed can tell how high that is. */
export function useHomeBanner(isFeedShown: ReadonlySignal<boolean>) {
  const { topBannerEnabled } = useShoppingEventBannerEnabled();
  const { bannerHeight } = useHomeHeaderAnimation();
  const isWanted = useSignal(topBannerEnabled);
  useLayoutEffect(() => {
    isWanted.value = topBannerEnabled;
  }, [isWanted, topBannerEnabled]);
  const { hasRoom } = useRoomAbove({ isThere: isWanted, isPageShown: isFeedShown });
  return {
    isWanted: isWanted as ReadonlySignal<boolean>,
    isEnabled: useComputed(() => isWanted.value && hasRoom.value),
    isMeasured: useComputed(() => !isWanted.value || bannerHeight.value > 0),
  };
}
