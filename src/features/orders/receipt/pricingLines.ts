import { OrderDeliveryType } from "@app/schema";
import { t } from "@/core/i18n/translator";
import {
  formatMoneyV2,
  isValidMoneyV2,
  type MoneyV2,
  multiplyMoneyV2,
  parseValue,
  subtractMoneyV2,
} from "@/core/money";
import type { ColorToken } from "@/shared/components/theme/theme";
import type { ReceiptFragment, ReceiptRedemptionFragment } from "./receipt.generated";
import { sumOfferAmount, sumPromotionAmount } from "./redemptionSums";

export interface PricingLine {
  description: string;
  price?: MoneyV2;
  /** In place of the price. */
  priceLabel?: string;
  strong?: boolean;
  subtext?: string;
  color?: ColorToken;
  /** Begins a new group. */
  extraSeparated?: boolean;
}

type Money = MoneyV2 | null | undefined;

const isZero = (money: Money) => parseValue(money?.amount) === 0;
const isSomething = (money: Money): money is MoneyV2 => isValidMoneyV2(money) && !isZero(money);
const textOf = (name: string, values?: Record<string, unknown>) =>
  t(`OrderFirstOrderDetails.PricingLines.${name}`, values);

interface Paid {
  order: ReceiptFragment;
  tovoCashRedemptions?: readonly ReceiptRedemptionFragment[] | null;
}

/** What the order cost, line by line, so that the lines add up to the total. */
export function buildPricingLines({ order, tovoCashRedemptions }: Paid): PricingLine[] {
  const { totalShippingPrice: shipping, totalRefunded, netPayment } = order;
  const { totalPrice, totalPriceAfterOfferApplied, deliveryType } = order;
  const isSent = deliveryType !== OrderDeliveryType.retail;
  const total = totalPriceAfterOfferApplied ?? totalPrice;
  // Until the redemptions are known, the totals tell what they took off.
  const offer =
    !tovoCashRedemptions && totalPrice && totalPriceAfterOfferApplied
      ? subtractMoneyV2(totalPrice, totalPriceAfterOfferApplied)
      : sumOfferAmount(tovoCashRedemptions);
  const line = (name: string, price: Money, look?: Partial<PricingLine>): PricingLine[] =>
    isSomething(price) ? [{ description: textOf(name), price, ...look }] : [];
  /** What makes it cheaper. */
  const less = (name: string, price: Money, look?: Partial<PricingLine>) =>
    line(name, isSomething(price) ? multiplyMoneyV2(price, -1) : undefined, {
      color: "text-success",
      ...look,
    });

  return [
    ...less("Discount", order.totalDiscount),
    ...line("Subtotal", order.subtotalPrice),
    ...line("Tip", order.totalTip),
    ...(isZero(shipping) && isSent
      ? [{ description: textOf("Shipping"), priceLabel: textOf("Free") }]
      : line("Shipping", shipping)),
    ...line(order.subtotalIncludesTax ? "TaxIncluded" : "Tax", order.totalTax),
    ...less("Offer", offer),
    ...less("Promotion", sumPromotionAmount(tovoCashRedemptions)),
    ...(isValidMoneyV2(total)
      ? [{ description: textOf("Total"), price: total, strong: true, extraSeparated: true }]
      : []),
    ...line("CashRounding", order.totalCashRoundingAdjustment),
    ...less("Refund", totalRefunded, {
      color: undefined,
      extraSeparated: true,
      subtext: isValidMoneyV2(netPayment)
        ? textOf("NetPayment", { amount: formatMoneyV2(netPayment) })
        : undefined,
    }),
  ];
}
