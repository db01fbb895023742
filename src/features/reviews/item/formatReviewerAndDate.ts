import { formatDistance } from "date-fns/formatDistance";
import { subMonths } from "date-fns/subMonths";
import { upperFirst } from "es-toolkit/string/upperFirst";
import { currentLanguageTag, t } from "@/core/i18n/translator";

/** Who wrote something, and how long ago. */
export function formatReviewerAndDate(
  date: string,
  reviewerName?: string | null,
  style: "Short" | "Long" = "Short",
) {
  const dateTime = upperFirst(formatDate(date, new Date()));
  if (!reviewerName?.trim()) return upperFirst(t("Reviews.DisplayReview.TimeAgoByAnonymous", { dateTime }));
  if (!dateTime) return upperFirst(reviewerName);
  return upperFirst(
    style === "Short"
      ? `${reviewerName} · ${dateTime}`
      : t("Reviews.DisplayReview.TimeAgoBy", { dateTime, reviewer: reviewerName }),
  );
}

const DAY = 86_400_000;
/** Everybody reads the same day, wherever they are. */
const dayOf = (time: number) => new Date(time).toISOString().slice(0, 10);

function formatDate(date: string, now: Date): string {
  const time = Date.parse(date);
  if (Number.isNaN(time)) return "";
  if (time < subMonths(now, 1).getTime())
    return new Date(time).toLocaleDateString(currentLanguageTag, { dateStyle: "long", timeZone: "UTC" });
  if (dayOf(time) === dayOf(now.getTime())) return t("Reviews.DisplayReview.DateTime.Today");
  if (dayOf(time) === dayOf(now.getTime() - DAY)) return t("Reviews.DisplayReview.DateTime.Yesterday");
  return formatDistance(time, now, { addSuffix: true });
}
