import "@/app/texts";
import { OrderDeliveryType, PaymentMethod, RedemptionTypeEnum } from "@app/schema";
import { buildPricingLines } from "./pricingLines";
import type { ReceiptFragment, ReceiptRedemptionFragment } from "./receipt.generated";
import {
  reversedSourceAmount,
  shownPayments,
  sumOfferAmount,
  sumOrderPayments,
  sumPromotionAmount,
} from "./redemptionSums";

const usd = (amount: string) => ({ __typename: "MoneyV2" as const, amount, currencyCode: "USD" });
const redemption = (
  redemptionType: RedemptionTypeEnum,
  source: string,
  destination: string,
  reversed?: string,
) =>
  ({
    redemptionType,
    sourceAmount: usd(source),
    destinationAmount: usd(destination),
    reversedAmount: reversed ? usd(reversed) : null,
  }) as ReceiptRedemptionFragment;

const offer = redemption(RedemptionTypeEnum.TOVO_CASH_OFFER, "5.00", "10.00");

test("a receipt's lines add up to its total, which is the one after the offer", () => {
  const order = {
    totalDiscount: usd("3.00"),
    subtotalPrice: usd("40.00"),
    totalShippingPrice: usd("0.00"),
    totalTax: usd("3.20"),
    totalPrice: usd("43.20"),
    totalPriceAfterOfferApplied: usd("38.20"),
    totalRefunded: usd("8.20"),
    netPayment: usd("30.00"),
  } as ReceiptFragment;
  const lines = buildPricingLines({ order, tovoCashRedemptions: [offer] });
  expect(lines.map((line) => [line.description, line.priceLabel ?? line.price?.amount])).toEqual([
    ["Discount", "-3.00"],
    ["Subtotal", "40.00"],
    ["Shipping", "Free"],
    ["Tax", "3.20"],
    ["Tovo Cash offer", "-5.00"],
    ["Total", "38.20"],
    ["Refunded", "-8.20"],
  ]);
  expect(lines.at(-1)?.subtext).toBe("You paid $30.00 in the end");
  const boughtInStore = buildPricingLines({ order: { ...order, deliveryType: OrderDeliveryType.retail } });
  expect(boughtInStore.map((line) => line.description)).not.toContain("Shipping");
  // Before anything is known of the redemptions.
  expect(buildPricingLines({ order })).toEqual(lines);
});

test("redemptions count for their own kind, and cash that wasn't spent paid nothing", () => {
  expect(sumOfferAmount([offer, offer])?.amount).toBe("10.00");
  expect(sumPromotionAmount([offer])).toBeUndefined();

  const cameBack = (reversed?: string) =>
    reversedSourceAmount([redemption(RedemptionTypeEnum.TOVO_CASH_OFFER, "10.00", "15.00", reversed)])
      ?.amount;
  expect([cameBack("12.00"), cameBack("4.00"), cameBack()]).toEqual(["10.00", "4.00", undefined]);

  const payment = (paymentMethod: PaymentMethod, amount?: string) => ({
    paymentMethod,
    paymentAmount: amount ? usd(amount) : null,
  });
  const payments = [
    payment(PaymentMethod.gift_card, "10.00"),
    payment(PaymentMethod.gift_card, "5.50"),
    payment(PaymentMethod.gift_card),
    payment(PaymentMethod.tovo_cash, "5.00"),
  ];
  expect(sumOrderPayments(payments, PaymentMethod.gift_card)).toEqual({
    total: { amount: "15.50", currencyCode: "USD" },
    count: 2,
  });
  expect(shownPayments(payments, [offer])).toHaveLength(4);
  expect(shownPayments(payments, undefined)).toHaveLength(4);
  expect(shownPayments(payments, [])).toHaveLength(3);
  expect(
    shownPayments(payments, [redemption(RedemptionTypeEnum.STANDARD_TOVO_CASH, "0.00", "0")]),
  ).toHaveLength(3);
});
