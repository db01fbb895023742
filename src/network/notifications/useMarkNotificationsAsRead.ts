import { useApolloClient } from "@apollo/client/react";
import type { NotificationFeedCategory } from "@app/schema";
import { useFocusEffect } from "@react-navigation/native";
import { type RefObject, useCallback } from "react";
import { markInCache } from "./markInCache";
import { NotificationsMarkAsReadDocument } from "./markNotificationsAsRead.generated";
import { UnreadNotificationsCountDocument } from "./unreadNotificationsCount.generated";

/** As the user leaves the screen, the notices that it showed count as read. */
export function useMarkNotificationsAsRead(
  unreadIds: RefObject<readonly string[]>,
  category: NotificationFeedCategory,
) {
  const client = useApolloClient();
  const markAsRead = useCallback(async () => {
    const notificationIds = [...unreadIds.current];
    if (notificationIds.length === 0) return;
    unreadIds.current = [];
    try {
      await client.mutate({ mutation: NotificationsMarkAsReadDocument, variables: { notificationIds } });
      markInCache(client.cache, notificationIds, { readAt: new Date().toISOString() });
      await client.query({
        query: UnreadNotificationsCountDocument,
        variables: { category },
        fetchPolicy: "network-only",
      });
    } catch {
      // The next visit tries again.
      unreadIds.current = notificationIds;
    }
  }, [client, unreadIds, category]);
  useFocusEffect(useCallback(() => () => void markAsRead(), [markAsRead]));
}
