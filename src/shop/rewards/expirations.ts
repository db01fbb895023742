import { addDays } from "date-fns/addDays";
import { differenceInCalendarDays } from "date-fns/differenceInCalendarDays";
import { isThisYear } from "date-fns/isThisYear";
import { parseISO } from "date-fns/parseISO";
import { startOfDay } from "date-fns/startOfDay";
import { format } from "@/core/i18n/format";
import { t } from "@/core/i18n/translator";
import { formatMoneyV2, type MoneyV2, parseValue, sumMoneyV2 } from "@/core/money";
import { MMM_d, MMM_d_comma_yyyy } from "@/shop/orders/status/datePatterns";
import type { CashExpirationFragment } from "./cash.generated";

export const TOVO_CASH_EXPIRING_SOON_DAYS = 3;

/** In place of a date that can't be read. */
const INVALID_DATE = "-";

export interface ExpirationReminder {
  key: string;
  expiringSoonCash: MoneyV2;
  formattedExpiringSoonCash: string;
  formattedShortExpirationDate: string;
}

interface Options {
  expirations: readonly CashExpirationFragment[];
  now: Date;
  soonDays?: number;
  /** Default: less than one whole unit is not worth a reminder. */
  includeLowValues?: boolean;
}

/** What of the user's cash ends within the next days. Nothing where there is nothing to remind of. */
export function expirationReminderSummary({
  expirations,
  now,
  soonDays = TOVO_CASH_EXPIRING_SOON_DAYS,
  includeLowValues = false,
}: Options): ExpirationReminder | undefined {
  const soon = expirations
    .map((expiration) => ({ ...expiration, day: parseISO(expiration.date) }))
    .filter(({ day }) => day >= startOfDay(now) && day < addDays(now, soonDays))
    .sort((a, b) => a.day.getTime() - b.day.getTime());
  const [first] = soon;
  if (!first) return undefined;
  // Dollars of two countries don't add up.
  const sum = sumMoneyV2(
    soon.map(({ money }) => money).filter(({ currencyCode }) => currencyCode === first.money.currencyCode),
  );
  if (!(parseValue(sum.amount) >= 1) && !includeLowValues) return undefined;
  const formattedExpiringSoonCash = formatMoneyV2(sum);
  return {
    key: `${first.date}: ${formattedExpiringSoonCash}`,
    expiringSoonCash: sum,
    formattedExpiringSoonCash,
    formattedShortExpirationDate: formatUpcomingExpiration(first.expiresAt),
  };
}

/** "Today", "tomorrow" or the day, where the phone is. */
export const formatUpcomingExpiration = (date: string) => nameOfDay(date, { 0: "Today", 1: "Tomorrow" });

export const formatTransactionDate = (date: string) =>
  nameOfDay(date, { [-1]: "Yesterday", 0: "Today", 1: "Tomorrow" });

function nameOfDay(date: string, names: Record<number, string>) {
  const day = parseISO(date);
  const name = names[differenceInCalendarDays(day, new Date())];
  if (name) return t(`TovoCash.DateFormats.Common.${name}`);
  const patterns = isThisYear(day) ? MMM_d : MMM_d_comma_yyyy;
  return format(day, patterns.en, { localePatterns: patterns }) || INVALID_DATE;
}
