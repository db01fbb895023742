import type { AppEvent } from "@/analytics/events";
import { useQuillet } from "@/analytics/useQuillet";
import { EntityType, TovoCashSheetType } from "@/analytics/vocabulary";
import { useActions } from "@/core/state/hooks";
import { getOfferTracking } from "@/features/lists/reports/adTracking";
import type { CashOffer } from "./offers/cashOffer";
import type { TovoCashSheetConfiguration } from "./sheetConfiguration";

/** Tells which store's offer a sheet shows. Only those are counted. */
export function tovoCashSheetAnalyticsEvent(configuration: TovoCashSheetConfiguration): AppEvent | undefined {
  const { tovoCashSheetType: sheetType, pageType, rezeId } = configuration;
  const isOffer =
    sheetType === TovoCashSheetType.IndividualOfferNoCTA ||
    sheetType === TovoCashSheetType.IndividualOfferWithCTAToReze;
  if (!isOffer || !configuration.campaign || !rezeId) return undefined;
  const { amount, currencyCode } = configuration.campaign.boostedCash;
  return {
    type: "tovo_cash_offers_action_sheet",
    entryPointPageType: pageType,
    maxOfferMultiplierShown: 0,
    brokerId: Number.parseInt(rezeId, 10),
    maxOfferValueAmount: Number.parseFloat(amount),
    maxOfferValueCurrencyCode: currencyCode,
    sheetType,
  };
}

function offerEvent(
  type: "entity_recommendation_clicks" | "entity_recommendation_impressions",
  offer: CashOffer,
  xPos: number,
): AppEvent {
  return {
    type,
    yPos: 0,
    xPos,
    sectionId: "tovo_cash_sheet",
    entityId: offer.reze.id,
    entityType: EntityType.RezeLink,
    brokerId: Number.parseInt(offer.reze.id, 10),
    ...getOfferTracking(offer),
  };
}

/** Reports the stores that a sheet offers, and leads to the one that is pressed. */
export function useOffersEvents(openStore: (rezeId: string) => void) {
  const { reportEvent } = useQuillet();
  return useActions(() => ({
    handleTovoCashOfferPress(offer: CashOffer, position: number) {
      reportEvent(offerEvent("entity_recommendation_clicks", offer, position));
      openStore(offer.reze.id);
    },
    handleTovoCashOfferImpressions(offers: readonly CashOffer[]) {
      for (const [position, offer] of offers.entries())
        reportEvent(offerEvent("entity_recommendation_impressions", offer, position));
    },
  })).send;
}
