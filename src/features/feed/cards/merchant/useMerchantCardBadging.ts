import { useMemo } from "react";
import { t } from "@/core/i18n/translator";
import { isDefined } from "@/core/lib/defined";
import { type BoostedOffer, CashType } from "@/features/feed/types";
import type { BadgeVariant } from "@/shared/components/badge/badgeVariant";

interface Offers {
  hasStoreDiscount?: boolean;
  campaign?: BoostedOffer | null;
  /** A percentage. */
  promotionalCashBackRate?: string | number | null;
}

interface MerchantCardBadge {
  text: string;
  accessibilityLabel: string;
  variant: BadgeVariant;
}

/** The badge for the best of what a store offers. */
export const useMerchantCardBadging = ({ hasStoreDiscount, campaign, promotionalCashBackRate }: Offers) =>
  useMemo(
    () => merchantCardBadge({ hasStoreDiscount, campaign, promotionalCashBackRate }),
    [hasStoreDiscount, campaign, promotionalCashBackRate],
  );

export function merchantCardBadge({
  hasStoreDiscount,
  campaign,
  promotionalCashBackRate,
}: Offers): MerchantCardBadge | undefined {
  if (isDefined(promotionalCashBackRate)) {
    const percent = Number.parseInt(String(promotionalCashBackRate), 10);
    return {
      text: t("MerchantCard.TovoCashBack.TextV2", { percent }),
      accessibilityLabel: t("MerchantCard.TovoCashBack.A11yText", { percent }),
      variant: "tovoCampaignsOfferCashBack",
    };
  }
  if (campaign?.cashType === CashType.EarnTovoCash) {
    const text = t("MerchantCard.FlatCashBack.Text", { ...campaign });
    return { text, accessibilityLabel: text, variant: "tovoCampaignsOffer" };
  }
  if (campaign?.cashType === CashType.ImmediateDiscount) {
    return {
      text: t("MerchantCard.TovoCash.TextV2", { ...campaign }),
      accessibilityLabel: t("MerchantCard.TovoCash.A11yText", { ...campaign }),
      variant: "tovoCampaignsOffer",
    };
  }
  if (!hasStoreDiscount) return undefined;
  return {
    text: t("MerchantCard.StoreDiscount.Text"),
    accessibilityLabel: t("MerchantCard.StoreDiscount.A11yText"),
    variant: "discountFilled",
  };
}
