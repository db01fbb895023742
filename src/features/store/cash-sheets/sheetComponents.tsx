import type { ReactNode } from "react";
import { TovoCashSheetType } from "@/analytics/vocabulary";
import { t } from "@/core/i18n/translator";
import { formatMoneyV2, isEssentiallyZeroOrLess } from "@/core/money";
import type { ExpirationReminder } from "@/shop/rewards/expirations";
import { CashbackExplanation, TovoCashExplanation } from "./explanations";
import type { CashOffer } from "./offers/cashOffer";
import type { TovoCashSheetConfiguration } from "./sheetConfiguration";

export interface TovoCashSheetComponents {
  titleText: string;
  titleTextAlign?: "left" | "center";
  /** A line each. */
  bodyText?: readonly string[];
  body?: ReactNode;
  /** Without an action a button only closes the sheet. */
  primaryButtonText?: string;
  onPressPrimaryButton?: () => void;
  secondaryButtonText?: string;
  onPressSecondaryButton?: () => void;
  /** The store whose logo stands at the top; else there is the coin. */
  store?: { rezeId: string; rezeName: string };
  offers?: readonly CashOffer[];
  expirationReminderSummary?: ExpirationReminder;
}

type OpenStore = (rezeId: string) => void;

/** What a sheet says; nothing where there is nothing to say. */
export function tovoCashSheetComponents(
  configuration: TovoCashSheetConfiguration,
  openStore: OpenStore,
): TovoCashSheetComponents | undefined {
  const { rezeId, rezeName } = configuration;
  if (!rezeId || !rezeName) return undefined;
  const store = { rezeId, rezeName };
  const startShopping = t("Boosts.BoostedShops.StoreOfferSheet.StartShoppingCta", { rezeName });

  switch (configuration.tovoCashSheetType) {
    case TovoCashSheetType.IndividualOfferNoCTA:
    case TovoCashSheetType.IndividualOfferWithCTAToReze: {
      const { campaign, isVoucherRedemption, tovoCashSheetType } = configuration;
      // Some offers hide their amount.
      if (!campaign?.formattedBoostedCash) return undefined;
      return {
        store,
        titleText: t("Boosts.BoostedShops.StoreOfferSheet.Mixed.Title.Modal", { ...campaign }),
        body: <TovoCashExplanation campaign={campaign} rezeName={rezeName} />,
        ...(tovoCashSheetType === TovoCashSheetType.IndividualOfferWithCTAToReze && {
          primaryButtonText: t("Boosts.BoostedShops.StoreOfferSheet.More"),
          onPressPrimaryButton: () => openStore(rezeId),
        }),
        secondaryButtonText: isVoucherRedemption ? startShopping : undefined,
      };
    }
    case TovoCashSheetType.CashBack: {
      const { rate, limit } = configuration;
      if (!rate || !limit) return undefined;
      const formattedLimit = formatMoneyV2(limit, { maximumFractionDigits: 0 });
      return {
        store,
        titleText: t("TovoCash.CashBack.Sheet.Title", { percent: Number.parseInt(rate, 10) }),
        body: (
          <CashbackExplanation
            text={t("TovoCash.CashBack.Sheet.Body", { limit: formattedLimit, rezeName })}
          />
        ),
      };
    }
    case TovoCashSheetType.IndividualStoreVoucherContextNoOffer: {
      const { availableTovoCash, expirationReminderSummary } = configuration;
      if (!availableTovoCash || isEssentiallyZeroOrLess(availableTovoCash)) return undefined;
      const formattedAvailableTovoCash = formatMoneyV2(availableTovoCash);
      return {
        store,
        titleText: t("TovoCash.Spendable.Title", { formattedAvailableTovoCash }),
        bodyText: [t("TovoCash.Spendable.Body", { rezeName })],
        expirationReminderSummary,
        secondaryButtonText: startShopping,
      };
    }
  }
}
