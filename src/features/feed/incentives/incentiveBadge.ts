import { OverlayItemPosition } from "@app/schema";
import { t } from "@/core/i18n/translator";
import { isDefined } from "@/core/lib/defined";
import { parseValue } from "@/core/money";
import type { TovoCashIncentive } from "@/features/feed/serverTypes";
import {
  type BadgeOverlayItem,
  type BoostedOffer,
  CashType,
  type IncentiveBadgeProps,
} from "@/features/feed/types";
import { HiddenValueIncentive, normalizeTovoCashIncentiveV2 } from "./normalizeTovoCashIncentive";

type Maybe<Value> = Value | null | undefined;

/** Which kinds of incentive may show. */
interface IncentiveShowOptions {
  /** Money off, and fixed sums of cash back. */
  showOffer: boolean;
  /** Shares of the order as cash back. */
  showPercentCashback: boolean;
}
export const SHOW_ALL: IncentiveShowOptions = { showOffer: true, showPercentCashback: true };

/** The badge that announces an incentive; none for a kind that isn't to show or has no amount to name. */
export function incentiveBadgeProps(
  incentive: Maybe<TovoCashIncentive>,
  hiddenValue: HiddenValueIncentive = HiddenValueIncentive.Skip,
  { showOffer, showPercentCashback }: IncentiveShowOptions = SHOW_ALL,
  position?: Maybe<OverlayItemPosition>,
): IncentiveBadgeProps | undefined {
  const isSash = position === OverlayItemPosition.CORNER_RIGHT;
  const { cashback, boosted } = normalizeTovoCashIncentiveV2(incentive, hiddenValue) ?? {};
  if (showPercentCashback && isDefined(cashback?.ratePercentage)) {
    const percent = String(Math.round(cashback.ratePercentage));
    return {
      badgeVariant: isSash ? "sashCashBack" : "tovoCampaignsOfferCashBack",
      badgeText: t("TovoCash.CashBack.CashBackProductBadge", { percent }),
      badgeAccessibilityLabel: t("TovoCash.CashBack.CashBackProductBadgeA11y", { percent }),
    };
  }
  const texts = boosted && showOffer && offerTexts(boosted, hiddenValue);
  return texts ? { badgeVariant: isSash ? "sashOffer" : "tovoCampaignsOffer", ...texts } : undefined;
}

function offerTexts(offer: BoostedOffer, hiddenValue: HiddenValueIncentive) {
  if (!(parseValue(offer.boostedCash.amount) > 0)) {
    if (hiddenValue !== HiddenValueIncentive.Supported) return undefined;
    const text = t("TovoCash.Badge.Offer");
    return { badgeText: text, badgeAccessibilityLabel: text };
  }
  if (offer.cashType === CashType.ImmediateDiscount) {
    const amount = { formattedTotalCashDestinationAmount: offer.formattedBoostedCash };
    return {
      badgeText: t("TovoCash.Badge.CashOff", amount),
      badgeAccessibilityLabel: t("TovoCash.Badge.CashOffA11y", amount),
    };
  }
  return {
    badgeText: t("TovoCash.Badge.EarnCash", { ...offer }),
    badgeAccessibilityLabel: t("TovoCash.Badge.EarnCashA11y", { ...offer }),
  };
}

/** The same badge on a product's picture. */
export function incentiveOverlayItem(
  incentive: Maybe<TovoCashIncentive>,
  show?: IncentiveShowOptions,
  position?: Maybe<OverlayItemPosition>,
): BadgeOverlayItem | undefined {
  const badge = incentiveBadgeProps(incentive, HiddenValueIncentive.Skip, show, position);
  return (
    badge && {
      type: "badge",
      variant: badge.badgeVariant,
      label: badge.badgeText,
      accessibilityLabel: badge.badgeAccessibilityLabel,
    }
  );
}
