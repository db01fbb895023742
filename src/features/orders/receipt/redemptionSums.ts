// What a purchase's cash rewards came to.
import { PaymentMethod, RedemptionTypeEnum } from "@app/schema";
import {
  isEssentiallyZeroOrLess,
  isValidMoneyV2,
  type MoneyV2,
  minMoneyV2,
  subtractMoneyV2,
  sumMoneyV2,
} from "@/core/money";

interface Redemption {
  redemptionType: RedemptionTypeEnum | null;
  /** Taken from the balance. */
  sourceAmount: MoneyV2 | null;
  /** What it was worth for the order. */
  destinationAmount: MoneyV2 | null;
  /** What refunds gave back. */
  reversedAmount: MoneyV2 | null;
}
type Redemptions = readonly Redemption[] | null | undefined;

function sumOf(amounts: readonly (MoneyV2 | null)[]): MoneyV2 | undefined {
  const known = amounts.filter(isValidMoneyV2);
  return known.length ? sumMoneyV2(known) : undefined;
}

/** The cash that the user spent. */
export const sumSourceAmount = (
  redemptions: readonly Pick<Redemption, "sourceAmount">[] | null | undefined,
) => sumOf(redemptions?.map(({ sourceAmount }) => sourceAmount) ?? []);

/** The cash that refunds gave back. What goes beyond the cash that was spent was a discount. */
export function reversedSourceAmount(redemptions: Redemptions) {
  const spent = sumSourceAmount(redemptions);
  const reversed = sumOf(redemptions?.map(({ reversedAmount }) => reversedAmount) ?? []);
  return spent && reversed && minMoneyV2(spent, reversed);
}

/** By how much redemptions of a kind were worth more than the cash they took. */
function sumAmountByRedemptionType(type: RedemptionTypeEnum, redemptions: Redemptions) {
  const ofType = redemptions?.filter(({ redemptionType }) => redemptionType === type) ?? [];
  return sumOf(
    ofType.map(({ destinationAmount, sourceAmount }) =>
      destinationAmount && sourceAmount
        ? subtractMoneyV2(destinationAmount, sourceAmount)
        : destinationAmount,
    ),
  );
}
export const sumOfferAmount = (redemptions: Redemptions) =>
  sumAmountByRedemptionType(RedemptionTypeEnum.TOVO_CASH_OFFER, redemptions);
export const sumPromotionAmount = (redemptions: Redemptions) =>
  sumAmountByRedemptionType(RedemptionTypeEnum.REZE_PROMOTION, redemptions);

interface Payment {
  paymentMethod: PaymentMethod | null;
  paymentAmount: MoneyV2 | null;
}

/** The payments of one kind, such as gift cards. */
export function sumOrderPayments(payments: readonly Payment[] | null | undefined, method: PaymentMethod) {
  const found = payments?.filter(
    ({ paymentMethod, paymentAmount }) => paymentAmount && paymentMethod === method,
  );
  const total = sumOf(found?.map(({ paymentAmount }) => paymentAmount) ?? []);
  return total && { total, count: found?.length ?? 0 };
}

/**
 * Those that something was paid with: a purchase that could have taken cash, and didn't, lists it too. Until the
 * redemptions are known, the payment itself tells.
 */
export const shownPayments = <Each extends Payment>(payments: readonly Each[], redemptions: Redemptions) =>
  payments.filter(({ paymentMethod, paymentAmount }) => {
    if (paymentMethod !== PaymentMethod.tovo_cash) return true;
    const spent = redemptions ? sumSourceAmount(redemptions) : paymentAmount;
    return !!spent && !isEssentiallyZeroOrLess(spent);
  });
