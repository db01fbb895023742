import "@/app/texts";
import { incentiveBadgeProps, SHOW_ALL } from "./incentiveBadge";
import {
  HiddenValueIncentive,
  normalizeTovoCashIncentive,
  normalizeTovoCashIncentiveV2,
} from "./normalizeTovoCashIncentive";

const { Supported, Skip } = HiddenValueIncentive;
const usd = (amount: string) => ({ amount, currencyCode: "USD" });
const offer = (amount?: string) =>
  ({
    __typename: "TovoCashOffer",
    totalCashDestinationAmount: amount === undefined ? null : usd(amount),
  }) as const;
const flat = (amount?: string) =>
  ({
    __typename: "FlatAmountCashbackOffer",
    cashbackAmount: amount === undefined ? null : usd(amount),
  }) as const;
const share = (ratePercentage: number | null) =>
  ({ __typename: "TovoCashCashbackIncentive", ratePercentage }) as const;
const newer = { __typename: "IncentiveOfNextYear" } as never;
const noOffers = { ...SHOW_ALL, showOffer: false };
const noCashback = { ...SHOW_ALL, showPercentCashback: false };

test.each([
  [offer("7.0"), Skip, SHOW_ALL, undefined, "tovoCampaignsOffer: $7 off"],
  [offer("7.5"), Skip, SHOW_ALL, "CORNER_RIGHT", "sashOffer: $7.50 off"],
  [flat("5"), Skip, SHOW_ALL, "TOP_LEFT", "tovoCampaignsOffer: Earn $5"],
  [share(12.5), Skip, SHOW_ALL, undefined, "tovoCampaignsOfferCashBack: 13% back"],
  [share(20), Skip, SHOW_ALL, "CORNER_RIGHT", "sashCashBack: 20% back"],
  [share(null), Skip, SHOW_ALL, undefined, undefined],
  // The amount is hidden.
  [offer(), Skip, SHOW_ALL, undefined, undefined],
  [offer("0"), Skip, SHOW_ALL, undefined, undefined],
  [flat(), Skip, SHOW_ALL, undefined, undefined],
  [offer(), Supported, SHOW_ALL, undefined, "tovoCampaignsOffer: Tovo Cash offer"],
  [offer("0"), Supported, SHOW_ALL, undefined, "tovoCampaignsOffer: Tovo Cash offer"],
  [flat(), Supported, SHOW_ALL, undefined, "tovoCampaignsOffer: Tovo Cash offer"],
  // Only some kinds may show.
  [offer("7"), Skip, noOffers, undefined, undefined],
  [flat("7"), Skip, noOffers, undefined, undefined],
  [share(20), Skip, noOffers, undefined, "tovoCampaignsOfferCashBack: 20% back"],
  [offer("7"), Skip, noCashback, undefined, "tovoCampaignsOffer: $7 off"],
  [share(20), Skip, noCashback, undefined, undefined],
  [newer, Skip, SHOW_ALL, undefined, undefined],
  [undefined, Skip, SHOW_ALL, undefined, undefined],
] as const)("badge %#", (incentive, hidden, show, position, expected) => {
  const badge = incentiveBadgeProps(incentive, hidden, show, position);
  expect(badge && `${badge.badgeVariant}: ${badge.badgeText}`).toBe(expected);
});

test("an offer's terms as the user reads them, without those that it doesn't have", () => {
  const terms = { minimumOrderValue: null, remainingAmountToMeetMinimumOrderValue: usd("12") };
  const boosted = {
    boostedCash: usd("7.0"),
    formattedBoostedCash: "$7",
    remainingAmountToMeetMinimumOrderValue: usd("12"),
    formattedRemainingAmountToMeetMinimumOrderValue: "$12.00",
  };
  const incentive = { ...offer("7.0"), ...terms };
  expect(normalizeTovoCashIncentiveV2(incentive)).toStrictEqual({
    boosted: { ...offer("7.0"), ...boosted, cashType: 0 },
  });
  expect(normalizeTovoCashIncentive(incentive)).toStrictEqual({ boosted: { ...offer("7.0"), ...boosted } });
});

test("the cart doesn't know fixed sums of cash back", () => {
  expect(normalizeTovoCashIncentive(flat("5"))).toBeNull();
  expect(normalizeTovoCashIncentiveV2(flat("5"))).toMatchObject({ boosted: { cashType: 1 } });
});
