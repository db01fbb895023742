import { differenceInDays } from "date-fns/differenceInDays";
import { isSameDay } from "date-fns/isSameDay";
import { t } from "@/core/i18n/translator";
import type { NotificationInCenterFragment } from "./notificationsCenter.generated";

type DatedNotification = Pick<NotificationInCenterFragment, "__typename" | "createdAt" | "readAt">;

/** Whole days after which a notification counts as older, once it has been read. */
const OLDER_AFTER = 30;

export const isNotification = <Item extends DatedNotification>(entry: Item | string): entry is Item =>
  typeof entry !== "string" && entry.__typename === "NotificationItem";

/**
 * The notifications, newest first, with headings between them: one before the older ones, or one each before those of
 * today and the earlier ones. Without headings when all belong together.
 */
export function groupInAppNotificationsByDate<Item extends DatedNotification>(
  notifications: readonly Item[],
  groupOlder: boolean,
): (Item | string)[] {
  const now = new Date();
  if (groupOlder) {
    const isOlder = ({ createdAt, readAt }: Item) =>
      readAt !== null && differenceInDays(now, createdAt ?? now) >= OLDER_AFTER;
    const older = notifications.filter(isOlder);
    if (older.length === 0) return [...notifications];
    const recent = notifications.filter((notification) => !isOlder(notification));
    return [...recent, t("NotificationsCenter.OlderGroupTitle"), ...older];
  }

  const isToday = ({ createdAt }: Item) => !!createdAt && isSameDay(createdAt, now);
  const earlier = notifications.findIndex((notification) => !isToday(notification));
  if (earlier === -1 || !notifications.some(isToday)) return [...notifications];
  return [
    t("NotificationsCenter.TodayGroupTitle"),
    ...notifications.slice(0, earlier),
    t("NotificationsCenter.EarlierGroupTitle"),
    ...notifications.slice(earlier),
  ];
}
