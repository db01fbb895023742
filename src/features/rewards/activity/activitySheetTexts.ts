import { differenceInCalendarDays } from "date-fns/differenceInCalendarDays";
import { parseISO } from "date-fns/parseISO";
import { format } from "@/core/i18n/format";
import { t } from "@/core/i18n/translator";
import { formatMoneyV2 } from "@/core/money";
import type { CashActivityFragment } from "./cashActivity.generated";

const text = (key: string, values?: Record<string, string>) =>
  t(`TovoCash.ActivityRefresh.ActivityItemSheet.${key}`, values);

/** What there is to say of a compensation or a gift. Other movements speak for themselves. */
export function activitySheetTexts(activity: CashActivityFragment) {
  const formattedAmount = formatMoneyV2(activity.money);
  switch (activity.event) {
    case "BUYER_COMPENSATION":
    case "EMPLOYEE_COMPENSATION":
      return { title: text("Title.ReceivedAmount", { formattedAmount }), body: lastDay(activity) };
    case "GIFTED":
      return {
        title: text("Title.ClaimedAmount", { formattedAmount }),
        body: (!activity.isSpent && lastDay(activity)) || text("Body.ClaimedGift"),
      };
    default:
      return undefined;
  }
}

function lastDay({ expiresAt }: CashActivityFragment) {
  if (!expiresAt) return undefined;
  const end = parseISO(expiresAt);
  const isExpired = differenceInCalendarDays(end, new Date()) < 0;
  return text(isExpired ? "Body.Expired" : "Body.SpendItByDate", {
    formattedExpirationDate: format(end, "PPP"),
  });
}
