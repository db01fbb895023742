/*
 * Loads one growing list of notifications and hands it on with the actions its rows and page need.
 * The query writes to Apollo's cache, and the list is derived from it, so clearing a row or
 * loading more shows up through the cache rather than through state of its own. The only local
 * state is how many notifications to ask for.
 */
import { useApolloClient } from "@apollo/client/react";
import { NotificationFeedCategory } from "@app/schema";
import { useEffect, useMemo, useRef, useState } from "react";
import { useQuillet } from "@/analytics/useQuillet";
import { InteractionType } from "@/analytics/vocabulary";
import { useEventBusConsumer } from "@/core/eventBus";
import { useActions } from "@/core/state/hooks";
import { NotificationsMarkAsInteractedDocument } from "@/features/orders/notices/notices.generated";
import { reportCardInteraction } from "@/features/orders/notices/useNotificationStackActions";
import { useQuery } from "@/network/hooks/useQuery";
import { markInCache } from "@/network/notifications/markInCache";
import { useMarkNotificationsAsRead } from "@/network/notifications/useMarkNotificationsAsRead";
import { useToast } from "@/shared/components/toast/useToast";
import {
  type NotificationInCenterFragment,
  NotificationsCenterDocument,
} from "./notificationsCenter.generated";

const category = NotificationFeedCategory.NOTIFICATION_CENTER;
/** The server knows no further page, but more of them at once. */
const PAGE_SIZE = 50;

/** The user's notifications without those they have cleared, newest first. They count as read once the user leaves. */
export function useNotificationsCenter() {
  const client = useApolloClient();
  const { reportEvent } = useQuillet();
  const { showErrorWithNetworkCheck } = useToast();
  const [first, setFirst] = useState(PAGE_SIZE);
  const { data, error, loading, networkStatus, refetch } = useQuery(NotificationsCenterDocument, {
    variables: { category, first },
    fetchPolicy: "cache-and-network",
    // What comes on top has just been asked for.
    nextFetchPolicy: () => "cache-first",
    useDefaultErrorHandling: false,
  });
  const nodes = data?.notificationFeed?.nodes;
  // A full answer is taken as a sign of more: 50 nodes for 50 asked gives true, 49 gives false. It
  // counts the raw nodes, since cleared ones missing from the filtered list would make a full
  // answer look short.
  const hasNextPage = !!nodes && nodes.length >= first;
  const notifications = useMemo(
    () => nodes?.filter(({ interactedWithAt }) => !interactedWithAt) ?? [],
    [nodes],
  );

  // A ref, so that the ids can be replaced after each change of the list without handing on a new
  // object.
  const unreadIds = useRef<readonly string[]>([]);
  useEffect(() => {
    unreadIds.current = notifications.filter(({ readAt }) => !readAt).map(({ id }) => id);
  }, [notifications]);
  useMarkNotificationsAsRead(unreadIds, category);

  const { send } = useActions(() => ({
    /** What is shown stays when this fails. */
    refetch: () => void refetch().catch(() => undefined),
    async fetchNextPage() {
      if (!hasNextPage) return undefined;
      const variables = { category, first: first + PAGE_SIZE };
      try {
        // The larger answer is in the cache before `first` changes, so the hook finds it there
        // under its new variables and the list needn't go empty. On failure `first` stays at, say,
        // 50, and the next try asks for 100 again.
        await client.query({ query: NotificationsCenterDocument, variables, fetchPolicy: "network-only" });
        setFirst(variables.first);
        return true;
      } catch {
        return false;
      }
    },
    onInteraction: (notification: NotificationInCenterFragment) =>
      reportCardInteraction(reportEvent, notification, InteractionType.InAppNotificationTapped),
    async clear(notification: NotificationInCenterFragment) {
      const ids = [notification.id];
      reportCardInteraction(reportEvent, notification, InteractionType.InAppNotificationClear);
      // A date here makes the filter above drop the row at once, before the server has answered.
      markInCache(client.cache, ids, { interactedWithAt: new Date().toISOString() });
      try {
        const { data } = await client.mutate({
          mutation: NotificationsMarkAsInteractedDocument,
          variables: { notificationIds: ids },
        });
        const refusal = data?.notificationsMarkAsInteracted?.userErrors[0];
        // Thrown so that a refusal takes the same way back as a failed request: the row returns
        // and the user is told.
        if (refusal) throw new Error(refusal.message);
      } catch {
        markInCache(client.cache, ids, { interactedWithAt: null });
        showErrorWithNetworkCheck();
      }
    },
  }));
  useEventBusConsumer({
    eventId: "stale_notifications",
    observer: (stale) => stale.category === category && send.refetch(),
  });
  return { notifications, error, loading: loading && !nodes, networkStatus, hasNextPage, ...send };
}
