import { formatMoneyV2, formatMoneyV2WithTruncatedRoundNumber, type MoneyV2 } from "@/core/money";
import type { AdMetadata, TovoCashIncentive } from "@/features/feed/serverTypes";
import { type BoostedOffer, CashType, type NormalizedIncentive } from "@/features/feed/types";

type MaybeIncentive = TovoCashIncentive | null | undefined;

/** What to do with a cash offer whose amount the server hides. */
export const HiddenValueIncentive = { Supported: 0, Skip: 1 } as const;
export type HiddenValueIncentive = (typeof HiddenValueIncentive)[keyof typeof HiddenValueIncentive];

const hiddenAmount: MoneyV2 = { amount: "", currencyCode: "" };

/** The three kinds of incentive in one shape, with the amounts as the user reads them. */
export function normalizeTovoCashIncentiveV2(
  incentive: MaybeIncentive,
  hiddenValue: HiddenValueIncentive = HiddenValueIncentive.Skip,
): NormalizedIncentive | null {
  switch (incentive?.__typename) {
    case "TovoCashOffer": {
      const { totalCashDestinationAmount } = incentive;
      if (!totalCashDestinationAmount && hiddenValue !== HiddenValueIncentive.Supported) return null;
      return {
        boosted: formatTovoCashOffer({
          ...incentive,
          boostedCash: totalCashDestinationAmount ?? hiddenAmount,
          cashType: CashType.ImmediateDiscount,
        }),
      };
    }
    case "FlatAmountCashbackOffer":
      return {
        boosted: formatTovoCashOffer({
          ...incentive,
          boostedCash: incentive.cashbackAmount ?? hiddenAmount,
          cashType: CashType.EarnTovoCash,
        }),
      };
    case "TovoCashCashbackIncentive":
      return { cashback: incentive };
    default:
      return null;
  }
}

/** For the cart, which knows no fixed sums of cash back and doesn't tell the types of cash apart. */
export function normalizeTovoCashIncentive(
  incentive: MaybeIncentive,
  hiddenValue?: HiddenValueIncentive,
): NormalizedIncentive | null {
  if (incentive?.__typename === "FlatAmountCashbackOffer") return null;
  const normalized = normalizeTovoCashIncentiveV2(incentive, hiddenValue);
  if (!normalized?.boosted) return normalized;
  const { cashType: _, ...boosted } = normalized.boosted;
  return { boosted };
}

type Offer = TovoCashIncentive<"TovoCashOffer" | "FlatAmountCashbackOffer"> &
  Pick<BoostedOffer, "boostedCash" | "cashType">;

export function formatTovoCashOffer({
  minimumOrderValue,
  remainingAmountToMeetMinimumOrderValue,
  ...offer
}: Offer): BoostedOffer {
  return {
    ...offer,
    formattedBoostedCash: formatMoneyV2WithTruncatedRoundNumber(offer.boostedCash),
    ...(minimumOrderValue && {
      minimumOrderValue,
      formattedMinimumOrderValue: formatMoneyV2WithTruncatedRoundNumber(minimumOrderValue),
    }),
    ...(remainingAmountToMeetMinimumOrderValue && {
      remainingAmountToMeetMinimumOrderValue,
      formattedRemainingAmountToMeetMinimumOrderValue: formatMoneyV2(remainingAmountToMeetMinimumOrderValue),
    }),
  };
}

/** Whose advertisement the incentive is, for the reports about it. */
export const getAdMetadata = (incentive: MaybeIncentive): AdMetadata | null => incentive?.adMetadata ?? null;
