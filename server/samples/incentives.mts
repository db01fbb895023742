import { type SampleStore, usd } from "./catalogue.mts";
import { numberFrom } from "./seeded.mts";

const adOf = (store: SampleStore, adType: string) => ({
  adType,
  adResponseId: `ad-${store.id}`,
  campaignHandle: `campaign-${store.handle}`,
  campaignCountryCode: "US",
});

export const moneyOff = (store: SampleStore, amount = 10) => ({
  __typename: "TovoCashOffer",
  totalCashDestinationAmount: usd(amount),
  minimumOrderValue: usd(amount * 5),
  remainingAmountToMeetMinimumOrderValue: null,
  adMetadata: adOf(store, "TOVO_CASH_OFFER"),
  offerHandle: `campaign-${store.handle}`,
});

export const fixedCashback = (store: SampleStore, amount = 5) => ({
  __typename: "FlatAmountCashbackOffer",
  cashbackAmount: usd(amount),
  minimumOrderValue: usd(amount * 6),
  remainingAmountToMeetMinimumOrderValue: null,
  adMetadata: adOf(store, "FLAT_AMOUNT_CASHBACK_OFFER"),
});

export const shareBack = (store: SampleStore, ratePercentage = 5) => ({
  __typename: "TovoCashCashbackIncentive",
  ratePercentage,
  maxApplicableOrderAmount: usd(200),
  adMetadata: adOf(store, "CASHBACK_OFFER"),
});

/** Every second store gives something back. */
export function incentiveOf(store: SampleStore) {
  const kinds = [moneyOff, fixedCashback, shareBack, undefined, undefined, undefined];
  return kinds[numberFrom(`${store.id} offer`) % kinds.length]?.(store) ?? null;
}
