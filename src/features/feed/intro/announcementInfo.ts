/*
 * Turns a normalized incentive into a badge variant and the two halves of one translated sentence.
 * A boosted offer takes precedence, and the plain cashback rate is read only without one. For the
 * boosted case offerText picks the badge's words by cash type.
 */
import { t } from "@/core/i18n/translator";
import { type BoostedOffer, CashType, type NormalizedIncentive } from "@/features/feed/types";
import type { BadgeVariant } from "@/shared/components/badge/badgeVariant";

interface AnnouncementInfo {
  variant: BadgeVariant;
  /**
   * Undefined when the offer's cash type is neither of the two that offerText handles.
   */
  badgeText?: string;
  /** Goes on where the badge ends. */
  afterBadgeText: string;
}

/** The sentence that announces a store's cash rewards. */
export function announcementInfo({ cashback, boosted }: NormalizedIncentive): AnnouncementInfo {
  if (!boosted) {
    // The badge names a whole number: 4.5 becomes 5, and a missing rate becomes 0.
    const ratePercentage = Math.round(cashback.ratePercentage ?? 0);
    return {
      variant: "tovoCampaignsOfferCashBack",
      badgeText: t("Store.AnnouncementsList.TovoCashBackPromotionAnnouncement.Earn", { ratePercentage }),
      afterBadgeText: t("Store.AnnouncementsList.TovoCashBackPromotionAnnouncement.Title"),
    };
  }
  // The offer's fields are spread into the translations because the texts name them as
  // placeholders, such as formattedBoostedCash.
  return {
    variant: "tovoCampaignsOffer",
    badgeText: offerText(boosted),
    afterBadgeText: boosted.formattedMinimumOrderValue
      ? t("Store.AnnouncementsList.BoostCampaignAnnouncement.WithMinimumOrderValue", { ...boosted })
      : t("Store.AnnouncementsList.BoostCampaignAnnouncement.WithoutMinimumOrderValue", { ...boosted }),
  };
}

function offerText(offer: BoostedOffer) {
  switch (offer.cashType) {
    case CashType.ImmediateDiscount:
      return t("Store.AnnouncementsList.BoostCampaignAnnouncement.Save", { ...offer });
    case CashType.EarnTovoCash:
      return t("Store.AnnouncementsList.BoostCampaignAnnouncement.Earn", { ...offer });
    default:
      return undefined;
  }
}
