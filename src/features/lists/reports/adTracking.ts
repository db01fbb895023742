import { TovoAdType } from "@app/schema";
import { LegacyCampaignType } from "@/analytics/vocabulary";
import type { AdMetadata } from "@/features/feed/serverTypes";

/** The campaign fields of a report on an advertised product; null for another one. */
export function getAdTracking(ad: AdMetadata | null | undefined) {
  return ad ? { campaignId: ad.campaignHandle, campaignType: campaignTypeOf(ad) } : null;
}

function campaignTypeOf({ adType }: AdMetadata) {
  switch (adType) {
    case TovoAdType.TOVO_CASH_OFFER:
      return LegacyCampaignType.Boost;
    case TovoAdType.CASHBACK_OFFER:
      return LegacyCampaignType.TovoCashCashbackOffer;
    default:
      return adType;
  }
}
