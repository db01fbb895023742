import type { NotificationFeedCategory } from "@app/schema";
import { useEffect } from "react";
import { produceEventBusEvent, useEventBusConsumer } from "@/core/eventBus";
import { useQuery } from "../hooks/useQuery";
import { UnreadNotificationsCountDocument } from "./unreadNotificationsCount.generated";

interface Options {
  category: NotificationFeedCategory;
  skip?: boolean;
}

/** How many notices of a category the user has not read, for badges. Stays up to date. */
export function useUnreadNotificationCount({ category, skip }: Options) {
  const { data, refetch } = useQuery(UnreadNotificationsCountDocument, {
    variables: { category },
    fetchPolicy: "network-only",
    pollInterval: 30_000,
    skip,
    useDefaultErrorHandling: false,
  });
  useEventBusConsumer({
    eventId: "push_notification_received",
    // After a failure the poll goes on.
    observer: () => !skip && refetch().catch(() => undefined),
  });

  const unreadNotificationsCount = data?.notificationFeed?.unreadCount ?? 0;
  useEffect(() => {
    if (unreadNotificationsCount > 0) produceEventBusEvent("stale_notifications", { category });
  }, [unreadNotificationsCount, category]);
  return { unreadNotificationsCount, refetch };
}
