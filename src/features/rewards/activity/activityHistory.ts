import { isSameMonth } from "date-fns/isSameMonth";
import { isSameYear } from "date-fns/isSameYear";
import { parseISO } from "date-fns/parseISO";
import { format } from "@/core/i18n/format";
import type { SpacingToken } from "@/shared/components/theme/sizes";
import type { CashActivityFragment } from "./cashActivity.generated";

interface Placed {
  key: string;
  marginTop: SpacingToken;
}
type TitleRow = Placed & { title: string };
export type HistoryRow = TitleRow | (Placed & { activity: CashActivityFragment });

export const isTitleItem = (row: HistoryRow): row is TitleRow => "title" in row;

const isPending = ({ event }: CashActivityFragment) => event === "PENDING";

/**
 * Puts what is pending, which the server sends ahead of everything, to its place in time. What belongs below the last
 * row so far waits for the next page.
 */
export function interweavePendingActivities(
  activities: readonly CashActivityFragment[],
  hasNextPage: boolean,
): readonly CashActivityFragment[] {
  const [first] = activities;
  const last = activities.at(-1);
  if (!first || !last || !isPending(first) || isPending(last)) return activities;
  return activities
    .filter((activity) => !hasNextPage || !isPending(activity) || activity.dateTime >= last.dateTime)
    .sort((a, b) => (a.dateTime < b.dateTime ? 1 : a.dateTime > b.dateTime ? -1 : 0));
}

/** The movements below their months, as the phone's calendar has them. */
export function groupActivityByDate(activities: readonly CashActivityFragment[]): HistoryRow[] {
  const rows: HistoryRow[] = [];
  const seen = new Map<string, number>();
  let month: Date | undefined;
  for (const activity of activities) {
    const date = parseISO(activity.dateTime);
    const isNewMonth = !month || !isSameMonth(date, month);
    if (isNewMonth) {
      const isKnownYear = isSameYear(date, new Date()) || (!!month && isSameYear(date, month));
      rows.push({
        key: `month ${activity.dateTime}`,
        title: format(date, isKnownYear ? "MMMM" : "MMMM, yyyy").toUpperCase(),
        marginTop: month ? "space-32" : "space-0",
      });
      month = date;
    }
    // Movements have no id, and two can be alike.
    const looks = `${activity.event} ${activity.dateTime} ${activity.money.amount}`;
    const twins = seen.get(looks) ?? 0;
    seen.set(looks, twins + 1);
    rows.push({ key: `${looks} ${twins}`, activity, marginTop: isNewMonth ? "space-12" : "space-16" });
  }
  return rows;
}
