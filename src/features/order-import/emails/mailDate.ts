import { differenceInCalendarDays } from "date-fns/differenceInCalendarDays";
import { format } from "@/core/i18n/format";
import { t } from "@/core/i18n/translator";

/** The day of a mail, as mail apps say it. Empty when it isn't known. */
export function formatMailDate(milliseconds: string): string {
  const sent = new Date(Number(milliseconds || Number.NaN));
  const days = differenceInCalendarDays(new Date(), sent);
  if (days <= 0) return t("EmailsList.Today");
  if (days === 1) return t("EmailsList.Yesterday");
  return format(sent, days < 7 ? "EEEE" : "dd MMM");
}
