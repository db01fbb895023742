import type { StoreAnnouncement } from "@/features/store/page/context";

/** What an announcement is about. Of several things the first counts. */
export function classifyAnnouncement(announcement: StoreAnnouncement) {
  if ("tovoCashBackPromotion" in announcement && announcement.tovoCashBackPromotion)
    return { kind: "cashBack", announcement, rate: announcement.tovoCashBackPromotion.rate } as const;
  if ("boostCampaign" in announcement && announcement.boostCampaign)
    return { kind: "boost", announcement, campaign: announcement.boostCampaign } as const;
  if (announcement.offer) return { kind: "offer", offer: announcement.offer } as const;
  return { kind: "plain", announcement } as const;
}

/** What the reports of each kind of offer begin their ids with. */
export const offerPixels = {
  AutomaticDiscount: "automatic-discount-offer-announcement",
  DiscountOffer: "discount-offer-announcement",
  CorvaneDiscount: "discount-announcement",
};

/** The server may have newer kinds of offers: nobody can draw them. */
export const canBeShown = ({ offer }: StoreAnnouncement) => !offer || offer.__typename in offerPixels;
