import { formatMoneyV2, type MoneyV2, parseValue } from "@/core/money";

const LONG = 100;

/** A balance for a narrow place: long ones lose their decimals. Nobody is promised a cent too much. */
export function condenseTovoCashAmount(tovoCash: MoneyV2): string {
  const value = parseValue(tovoCash.amount);
  if (!(Math.abs(value) >= LONG)) return formatMoneyV2(tovoCash);
  return formatMoneyV2({ ...tovoCash, amount: String(Math.floor(value)) }, { maximumFractionDigits: 0 });
}
