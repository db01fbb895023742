import type { MiniMoney } from "@app/minis-platform";
import { numberFormat } from "@/core/format/numberFormat";
import { parseValue } from "@/core/money";
import { locale } from "@/platform/device";

type Maybe<Value> = Value | null | undefined;

/** A number as people write it where the phone's owner is from. */
export const formatCount = (count: number) => numberFormat({}, locale.languageTag).format(count);

/** An amount of money likewise. Empty without an amount, and the amount alone in no known kind of currency. */
export function formatMoney(amount: Maybe<string | number>, currencyCode: Maybe<string>) {
  const value = Number(amount ?? Number.NaN);
  if (Number.isNaN(value)) return "";
  // The platform throws for any other code.
  if (!/^[a-z]{3}$/i.test(currencyCode ?? "")) return formatCount(value);
  const currency = currencyCode as string;
  return numberFormat({ style: "currency", currency }, locale.languageTag).format(value);
}

/** The price before a reduction, if it was one. */
export function ensureMoneyIsNonZeroNumberLessThanPrice<Money extends MiniMoney>(
  money: Maybe<Money>,
  price: Maybe<MiniMoney>,
): Money | null {
  const before = parseValue(money?.amount);
  return money && before !== 0 && before > parseValue(price?.amount) ? money : null;
}
