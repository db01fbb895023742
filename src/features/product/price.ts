import { type MoneyV2, parseValue } from "@/core/money";

/** Whether a price is shown as reduced. Amounts are compared as they are, whatever their currencies. */
export function shouldShowDiscount(
  /** What the product cost before. */
  reference: MoneyV2 | null | undefined,
  price: MoneyV2,
  isHidden: boolean,
  /** Another price for the same, such as a subscription's. */
  alternative?: MoneyV2 | null,
) {
  if (isHidden) return false;
  const toPay = parseValue(price.amount);
  if (alternative && parseValue(alternative.amount) < toPay) return true;
  return !!reference && toPay < parseValue(reference.amount);
}
