import { t } from "@/core/i18n/translator";
import { isDefined } from "@/core/lib/defined";
import { formatMoneyV2WithTruncatedRoundNumber, type MoneyV2 } from "@/core/money";
import { normalizeTovoCashIncentiveV2 } from "@/features/feed/incentives/normalizeTovoCashIncentive";
import { type BoostedOffer, CashType, type NormalizedIncentive } from "@/features/feed/types";
import type { StoreCashOfferQuery } from "@/features/store/page/store.generated";

interface CashOffer {
  /** What the user has; absent while it can't be told. */
  availableTovoCash?: MoneyV2;
  incentive: NormalizedIncentive | null;
}

interface AnnouncementDetails {
  __typename: "AnnouncementDetails";
  title: string;
  body: string;
  action?: undefined;
}

/** Stands among the announcements of the store itself. */
export interface CashAnnouncement {
  __typename: "Announcement";
  title: string;
  details: AnnouncementDetails;
  offer?: undefined;
  /** A share of the order, in percent. */
  tovoCashBackPromotion?: { rate: string };
  /** A fixed sum. */
  boostCampaign?: BoostedOffer & { campaignHandle?: string | null; amount: string };
}

export function tovoCashIncentiveDataTransformer(answer: StoreCashOfferQuery | undefined): CashOffer {
  const balance = answer?.payTovoCashBalance;
  return {
    availableTovoCash:
      balance?.__typename === "PayTovoCashBalance" ? (balance.available ?? undefined) : undefined,
    incentive: normalizeTovoCashIncentiveV2(answer?.reze?.tovoCashIncentive),
  };
}

interface CardInfoOptions {
  incentive: NormalizedIncentive;
  /** Of the user in all stores, such as "1%". */
  eligibleTovoCashBackRate?: string;
}

/** What a store's cash rewards are, in a line and the sentence below it. */
export function cardInfo({ incentive, eligibleTovoCashBackRate }: CardInfoOptions): {
  title: string;
  subtitle?: string;
} {
  const { cashback, boosted } = incentive;
  if (cashback) {
    const highest = formatMoneyV2WithTruncatedRoundNumber(cashback.maxApplicableOrderAmount);
    return {
      title: t("TovoCash.CashBack.EarnCashBack", { percent: cashback.ratePercentage }),
      subtitle: highest
        ? t("TovoCash.ExpandedInfo.CashBack.BodyV2", {
            formattedMaxApplicableOrderAmount: highest,
            eligibleTovoCashBackRate,
          })
        : undefined,
    };
  }
  const hasMinimum = isDefined(boosted.formattedMinimumOrderValue);
  if (boosted.cashType === CashType.ImmediateDiscount) {
    const title = hasMinimum ? "TitleV2" : "TitleV2WithoutMOV";
    return {
      title: t(`TovoCash.ExpandedInfo.Boosted.${title}`, { ...boosted }),
      subtitle: t("TovoCash.ExpandedInfo.Boosted.BodyV2"),
    };
  }
  return {
    title: t("TovoCash.ExpandedInfo.FlatCashback.Title", { ...boosted }),
    subtitle: hasMinimum ? t("TovoCash.ExpandedInfo.FlatCashback.Body", { ...boosted }) : undefined,
  };
}

export const tovoCashOfferInfoTitle = (boosted: BoostedOffer) =>
  t(
    boosted.formattedMinimumOrderValue
      ? "Boosts.BoostedShops.StoreOfferSheet.Mixed.Title.Store.WithMinimumOrderValue"
      : "Boosts.BoostedShops.StoreOfferSheet.Mixed.Title.Store.WithoutMinimumOrderValue",
    { ...boosted },
  );

export const syntheticAnnouncementDetails = ({
  title,
  subtitle = "",
}: {
  title: string;
  subtitle?: string;
}): AnnouncementDetails => ({ __typename: "AnnouncementDetails", title, body: subtitle });

/** The announcement of a store's cash rewards, or none. */
export function cashAnnouncements(
  answer: StoreCashOfferQuery | undefined,
  eligibleTovoCashBackRate?: string,
): CashAnnouncement[] {
  const { incentive } = tovoCashIncentiveDataTransformer(answer);
  if (!incentive) return [];
  const common = {
    __typename: "Announcement",
    details: syntheticAnnouncementDetails(cardInfo({ incentive, eligibleTovoCashBackRate })),
  } as const;
  const { cashback, boosted } = incentive;
  if (cashback) {
    const { ratePercentage } = cashback;
    const title = t("TovoCash.CashBack.EarnCashBack", { percent: ratePercentage });
    return [{ ...common, title, tovoCashBackPromotion: { rate: String(ratePercentage ?? "") } }];
  }
  const boostCampaign = {
    ...boosted,
    campaignHandle: boosted.adMetadata?.campaignHandle,
    amount: boosted.boostedCash.amount,
  };
  return [{ ...common, title: tovoCashOfferInfoTitle(boosted), boostCampaign }];
}
