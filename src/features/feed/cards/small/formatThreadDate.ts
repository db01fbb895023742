import { differenceInHours } from "date-fns/differenceInHours";
import { differenceInMinutes } from "date-fns/differenceInMinutes";
import { isSameYear } from "date-fns/isSameYear";
import { isValid } from "date-fns/isValid";
import { parseISO } from "date-fns/parseISO";
import { format } from "@/core/i18n/format";
import { t } from "@/core/i18n/translator";

/** When something was last said in a conversation; null without a date. */
export function formatThreadDate(dateTime: string | null | undefined, now = new Date()): string | null {
  const date = dateTime ? parseISO(dateTime) : undefined;
  if (!date || !isValid(date)) return null;
  const minutes = differenceInMinutes(now, date);
  const hours = differenceInHours(now, date);
  if (minutes <= 5) return t("Timestamp.JustNow");
  if (minutes < 60) return t("Timestamp.MinutesAgo", { minutes });
  if (hours >= 24) return format(date, isSameYear(date, now) ? "MMM d" : "MMM d, yyyy");
  return hours === 1 ? t("Timestamp.HourAgo") : t("Timestamp.HoursAgo", { hours });
}
