import { addDays } from "date-fns/addDays";
import { differenceInCalendarDays } from "date-fns/differenceInCalendarDays";
import { formatDistanceStrict } from "date-fns/formatDistanceStrict";
import { parseISO } from "date-fns/parseISO";
import { startOfDay } from "date-fns/startOfDay";
import { t } from "@/core/i18n/translator";
import { type MoneyV2, sumMoneyV2 } from "@/core/money";
import { TOVO_CASH_EXPIRING_SOON_DAYS } from "@/shop/rewards/expirations";

interface Expiration {
  expiresAt: string;
  money: MoneyV2;
}

/**
 * What ends within the next days, the soonest first: one sum for each day and currency. What should have ended already
 * counts as today's.
 */
export function groupExpiringCash(expirations: readonly Expiration[]) {
  const groups = new Map<string, { daysLeft: number; money: MoneyV2[] }>();
  for (const { expiresAt, money } of expirations) {
    const daysLeft = Math.max(0, differenceInCalendarDays(parseISO(expiresAt), new Date()));
    if (!(daysLeft <= TOVO_CASH_EXPIRING_SOON_DAYS)) continue;
    const key = `${daysLeft} ${money.currencyCode}`;
    const group = groups.get(key) ?? { daysLeft, money: [] };
    group.money.push(money);
    groups.set(key, group);
  }
  return [...groups]
    .map(([key, { daysLeft, money }]) => ({ key, daysLeft, expiringAmount: sumMoneyV2(money) }))
    .sort((a, b) => a.daysLeft - b.daysLeft);
}

/** "today", "tomorrow" or "in 3 days". */
export function formatDaysLeft(daysLeft: number) {
  if (daysLeft === 0) return t("TovoCash.ActivityRefresh.BalanceCard.ExpiringCash.Today");
  if (daysLeft === 1) return t("TovoCash.ActivityRefresh.BalanceCard.ExpiringCash.Tomorrow");
  const today = startOfDay(new Date());
  return formatDistanceStrict(addDays(today, daysLeft), today, { addSuffix: true, unit: "day" });
}
