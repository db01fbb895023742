import { TovoAdType } from "@app/schema";
import { LegacyCampaignType } from "@/analytics/vocabulary";
import type { AdMetadata } from "@/features/feed/serverTypes";

/** The campaign fields of a report on an advertised product; null for another one. */
export function getAdTracking(ad: AdMetadata | null | undefined) {
  return ad ? { campaignId: ad.campaignHandle, campaignType: campaignTypeOf(ad) } : null;
}

interface Offer {
  offerHandle?: string | null;
  boostCampaignHandle?: string | null;
}

/** The same for what a store's cash offer is shown for; null without a campaign. */
export function getOfferTracking(offer: Offer | null | undefined) {
  const campaignId = offer?.offerHandle ?? offer?.boostCampaignHandle;
  return campaignId ? { campaignId, campaignType: LegacyCampaignType.Boost } : null;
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
