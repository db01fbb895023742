import "@/app/texts";
import type { StoreCashOfferQuery } from "@/features/store/page/store.generated";
import { cashAnnouncements } from "./cashAnnouncements";

type Incentive = NonNullable<StoreCashOfferQuery["reze"]>["tovoCashIncentive"];
const usd = (amount: string) => ({ __typename: "MoneyV2", amount, currencyCode: "USD" }) as const;
const announced = (incentive: object | null) =>
  cashAnnouncements({
    payTovoCashBalance: null,
    reze: { __typename: "Reze", name: null, id: "5", tovoCashIncentive: incentive as Incentive },
  });

const adMetadata = { campaignHandle: "spring" };
const flat = { __typename: "FlatAmountCashbackOffer", cashbackAmount: usd("7.00"), adMetadata };

test.each([
  [
    "a share of the order",
    { __typename: "TovoCashCashbackIncentive", ratePercentage: 5, maxApplicableOrderAmount: usd("200.00") },
    "Earn 5% back in Tovo Cash",
    "You earn it on up to $200 of your order.",
    { tovoCashBackPromotion: { rate: "5" } },
  ],
  [
    "money off",
    {
      __typename: "TovoCashOffer",
      totalCashDestinationAmount: usd("12.50"),
      minimumOrderValue: usd("50.00"),
      adMetadata,
    },
    "$12.50 Tovo Cash on orders of $50 or more",
    "Your Tovo Cash is taken off when you pay.",
    { boostCampaign: expect.objectContaining({ campaignHandle: "spring", amount: "12.50" }) },
  ],
  [
    "a fixed sum back for every order",
    flat,
    "$7 Tovo Cash on your order",
    "",
    { boostCampaign: expect.objectContaining({ campaignHandle: "spring", amount: "7.00" }) },
  ],
])("%s is announced with what it takes", (_case, incentive, title, body, campaign) => {
  expect(announced(incentive)).toEqual([
    expect.objectContaining({ title, details: expect.objectContaining({ body }), ...campaign }),
  ]);
});

test("a store without rewards, or with hidden ones, announces none", () => {
  expect(announced(null)).toEqual([]);
  expect(announced({ __typename: "TovoCashOffer", totalCashDestinationAmount: null })).toEqual([]);
});
