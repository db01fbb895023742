import { numberFormat } from "./format/numberFormat";

export interface MoneyV2 {
  /** A decimal number as text, such as "405.95". */
  amount: string;
  /** Three letters. */
  currencyCode: string;
}

type Maybe<Value> = Value | null | undefined;

const decimal = /^\s*-?\d*\.?\d*\s*$/;

/** The amount as a number; not a number for text that is none. */
export function parseValue(amount: Maybe<string>): number {
  return amount?.trim() && decimal.test(amount) ? Number(amount) : Number.NaN;
}

export const isValidMoneyV2 = (money: Maybe<Partial<MoneyV2>>): money is MoneyV2 =>
  !Number.isNaN(parseValue(money?.amount)) && /^[a-z]{3}$/i.test(money?.currencyCode ?? "");

interface MoneyOptions {
  /** 0 drops the decimals of whole amounts. */
  minimumFractionDigits?: number;
  /** 0 drops all decimals. */
  maximumFractionDigits?: number;
}

/** Money as the user reads it. Empty for what is no money. */
export function formatMoneyV2(money: Maybe<MoneyV2>, options: MoneyOptions = {}): string {
  if (!isValidMoneyV2(money)) return "";
  const value = parseValue(money.amount);
  const inWholeUnits =
    options.maximumFractionDigits === 0 || (options.minimumFractionDigits === 0 && Number.isInteger(value));
  return currencyFormat(money.currencyCode, inWholeUnits).format(value);
}

export const formatMoneyV2WithTruncatedRoundNumber = (money: Maybe<MoneyV2>) =>
  formatMoneyV2(money, { minimumFractionDigits: 0 });

export const getCurrencySymbol = (currencyCode: string): string =>
  currencyFormat(currencyCode, true).format(0).replace(numberFormat().format(0), "").trim();

const currencyFormat = (currency: string, inWholeUnits: boolean) =>
  numberFormat({
    style: "currency",
    currency,
    ...(inWholeUnits && { minimumFractionDigits: 0, maximumFractionDigits: 0 }),
  });

/** The discount as a percentage; nothing when there is none. */
export function formatPercentageDiscount({
  price,
  originalPrice,
  formatAsPositive = false,
}: {
  price: Maybe<MoneyV2>;
  originalPrice: Maybe<MoneyV2>;
  formatAsPositive?: boolean;
}): string | undefined {
  const before = parseValue(originalPrice?.amount);
  const discount = Math.round((1 - parseValue(price?.amount) / before) * 100) / 100;
  if (!(before > 0 && discount > 0)) return undefined;
  return numberFormat({ style: "percent" }).format(formatAsPositive ? discount : -discount);
}

/** Money of the entries' currency. With an entry that has no amount, the sum has none either. */
export function sumMoneyV2(list: readonly Maybe<MoneyV2>[]): MoneyV2 {
  const currencyCode = list.find((money) => money?.currencyCode)?.currencyCode ?? "";
  const amounts = list.map((money) => money?.amount).filter(isAmount);
  if (amounts.length < list.length) return { amount: "NaN", currencyCode };
  const places = Math.max(0, ...amounts.map(decimalPlaces));
  const units = amounts.reduce((sum, amount) => sum + toUnits(amount, places), 0n);
  return { amount: fromUnits(units, places), currencyCode };
}

export const subtractMoneyV2 = (a: MoneyV2, b: MoneyV2) => sumMoneyV2([a, multiplyMoneyV2(b, -1)]);

export function multiplyMoneyV2({ amount, currencyCode }: MoneyV2, by: number): MoneyV2 {
  const factor = /e/.test(String(by)) ? by.toFixed(20) : String(by);
  if (!isAmount(amount) || !isAmount(factor)) return { amount: "NaN", currencyCode };
  const places = [decimalPlaces(amount), decimalPlaces(factor)] as const;
  const units = toUnits(amount, places[0]) * toUnits(factor, places[1]);
  return { amount: fromUnits(units, places[0] + places[1]), currencyCode };
}

export const minMoneyV2 = (a: MoneyV2, b: MoneyV2) => (parseValue(b.amount) < parseValue(a.amount) ? b : a);

/** Whether nothing is left, once the traces of calculating with fractions are ignored. */
export const isEssentiallyZeroOrLess = (money: Maybe<MoneyV2>) => parseValue(money?.amount) < 0.005;

// Amounts are added as whole numbers of their last decimal place: floating-point numbers would lose cents.

const isAmount = (amount: Maybe<string>): amount is string => !Number.isNaN(parseValue(amount));

const decimalPlaces = (amount: string) => amount.trim().split(".")[1]?.length ?? 0;

function toUnits(amount: string, places: number): bigint {
  const [whole = "", fraction = ""] = amount.trim().split(".");
  return BigInt(whole + fraction.padEnd(places, "0"));
}

function fromUnits(units: bigint, places: number): string {
  const digits = String(units < 0n ? -units : units).padStart(places + 1, "0");
  const point = digits.length - places;
  const text = places > 0 ? `${digits.slice(0, point)}.${digits.slice(point)}` : digits;
  return units < 0n ? `-${text}` : text;
}
