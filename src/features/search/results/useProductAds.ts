import { safeParseInt } from "@/core/lib/integers";
import { useActions } from "@/core/state/hooks";
import { useTovoAdTracker } from "@/features/feed/ads/useTovoAdTracker";
import type { ProductModel } from "@/features/feed/types";

/** Reports products that a store pays for. Of others it reports nothing. */
export function useProductAds() {
  const { tovoAdOnPress, tovoAdOnView } = useTovoAdTracker();
  return useActions(() => ({
    adViewed(product: ProductModel, place?: { xPos: number; yPos: number }) {
      const ad = adOf(product);
      if (ad) tovoAdOnView({ ...ad, ...place });
    },
    adPressed(product: ProductModel) {
      const ad = adOf(product);
      if (!ad) return;
      const { campaignCountryCode: _, ...pressed } = ad;
      tovoAdOnPress(pressed);
    },
  })).send;
}

function adOf({ eventData: { adMetadata, brokerId } }: ProductModel) {
  if (!adMetadata) return undefined;
  const { adResponseId, adType, campaignCountryCode, campaignHandle } = adMetadata;
  return {
    adResponseId,
    adType,
    campaignCountryCode,
    brokerId: safeParseInt(brokerId),
    campaignId: campaignHandle,
  };
}
