// The currencies that shoppers can see prices in, and what one dollar is worth in each.
import type { Money } from "./samples/catalogue.mts";
import type { User } from "./sessions.mts";
import { userState } from "./state.mts";

export type Currency = { isoCode: string; name: string; flagSymbol: string | null; rate: number };

/** What most people look for comes first. */
const rows: [isoCode: string, name: string, flagSymbol: string | null, rate: number][] = [
  ["USD", "US dollar", "🇺🇸", 1],
  ["EUR", "Euro", "🇪🇺", 0.86],
  ["GBP", "British pound", "🇬🇧", 0.74],
  ["CAD", "Canadian dollar", "🇨🇦", 1.37],
  ["AUD", "Australian dollar", "🇦🇺", 1.52],
  ["AED", "United Arab Emirates dirham", "🇦🇪", 3.67],
  ["BRL", "Brazilian real", "🇧🇷", 5.4],
  ["CHF", "Swiss franc", "🇨🇭", 0.81],
  ["CLP", "Chilean peso", "🇨🇱", 950],
  ["CZK", "Czech koruna", "🇨🇿", 21.2],
  ["DKK", "Danish krone", "🇩🇰", 6.45],
  ["HKD", "Hong Kong dollar", "🇭🇰", 7.8],
  ["HUF", "Hungarian forint", "🇭🇺", 342],
  ["IDR", "Indonesian rupiah", "🇮🇩", 16_300],
  ["ILS", "Israeli new shekel", "🇮🇱", 3.4],
  ["INR", "Indian rupee", "🇮🇳", 86],
  ["JPY", "Japanese yen", "🇯🇵", 148],
  ["KRW", "South Korean won", "🇰🇷", 1390],
  ["MXN", "Mexican peso", "🇲🇽", 18.7],
  ["MYR", "Malaysian ringgit", "🇲🇾", 4.2],
  ["NOK", "Norwegian krone", "🇳🇴", 10.1],
  ["NZD", "New Zealand dollar", "🇳🇿", 1.68],
  ["PHP", "Philippine peso", "🇵🇭", 57],
  ["PLN", "Polish złoty", "🇵🇱", 3.65],
  ["SEK", "Swedish krona", "🇸🇪", 9.5],
  ["SGD", "Singapore dollar", "🇸🇬", 1.28],
  ["THB", "Thai baht", "🇹🇭", 32.4],
  ["TRY", "Turkish lira", "🇹🇷", 40.5],
  ["XCD", "East Caribbean dollar", null, 2.7],
  ["ZAR", "South African rand", "🇿🇦", 17.6],
];

export const currencies = rows.map(
  ([isoCode, name, flagSymbol, rate]): Currency => ({ isoCode, name, flagSymbol, rate }),
);

const preferred = userState("preferredCurrencies", (_: User) => ({ isoCode: "USD" }));

export const currencyOf = (user: User) =>
  currencies.find(({ isoCode }) => isoCode === preferred(user).isoCode) as Currency;

/** Answers whether there is such a currency. */
export function preferCurrency(user: User, code: string) {
  const isKnown = currencies.some(({ isoCode }) => isoCode === code);
  if (isKnown) preferred(user).isoCode = code;
  return isKnown;
}

/** A price of the catalogue as the shopper sees it. */
export function priceFor(user: User | undefined, price: Money): Money {
  const { isoCode, rate } = user ? currencyOf(user) : { isoCode: "USD", rate: 1 };
  if (price.currencyCode !== "USD" || isoCode === "USD") return price;
  return moneyIn(isoCode, Number(price.amount) * rate * 100);
}

/** The wish for a price, which is in the shopper's currency, as the catalogue has its prices. */
export const wishInDollars = <Wish extends { key: string; value?: unknown }>(
  user: User,
  wish: Wish,
): Wish => {
  if (wish.key !== "price" || !wish.value) return wish;
  const ends = Object.entries(wish.value).filter(([, amount]) => amount != null);
  const value = Object.fromEntries(
    ends.map(([end, amount]) => [end, Number(amount) / currencyOf(user).rate]),
  );
  return { ...wish, value };
};

/** Hundredths of a currency, with as many decimals as it has. */
export function moneyIn(currencyCode: string, cents: number): Money {
  const { maximumFractionDigits: places } = new Intl.NumberFormat("en", {
    style: "currency",
    currency: currencyCode,
  }).resolvedOptions();
  return { amount: (cents / 100).toFixed(places), currencyCode };
}

export const centsOf = ({ amount }: Money) => Math.round(Number(amount) * 100);
/** In hundredths of the shopper's currency. */
export const centsFor = (user: User | undefined, price: Money) => centsOf(priceFor(user, price));
