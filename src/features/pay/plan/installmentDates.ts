import { currentLanguageTag } from "@/core/i18n/translator";

const DAY = 86_400_000;

/** How far an event's day is from today. Part of the keys of texts. */
export type InstallmentDateKey = "Today" | "Yesterday" | "Tomorrow" | "WithinWeek" | "Other";

/** The calendar day that a date names where it was written, at midnight UTC. Not a number for what is no date. */
export const extractDate = (date: string | null | undefined) => Date.parse(date?.slice(0, 10) ?? "");

/** The day as the user reads it. Empty for what is no date. */
export function formatDay(date: string | null | undefined, options: Intl.DateTimeFormatOptions) {
  const day = extractDate(date);
  // In the phone's own zone it could be the day before.
  return day ? new Date(day).toLocaleDateString(currentLanguageTag, { ...options, timeZone: "UTC" }) : "";
}

export function getDateKey(
  date: string | null | undefined,
  options: Intl.DateTimeFormatOptions = { day: "numeric", month: "short" },
) {
  const now = new Date();
  const today = Date.UTC(now.getFullYear(), now.getMonth(), now.getDate());
  const daysLeft = (extractDate(date) - today) / DAY;
  return { dateKey: keyOf(daysLeft), daysLeft, formattedDate: formatDay(date, options) };
}

function keyOf(daysLeft: number): InstallmentDateKey {
  if (daysLeft === 0) return "Today";
  if (daysLeft === -1) return "Yesterday";
  if (daysLeft === 1) return "Tomorrow";
  return daysLeft >= 2 && daysLeft <= 7 ? "WithinWeek" : "Other";
}
