import { useApolloClient } from "@apollo/client/react";
import type { NotificationFeedCategory } from "@app/schema";
import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useRef } from "react";
import { useQuillet } from "@/analytics/useQuillet";
import type { PageType } from "@/core/currentPage/pageType";
import { useActions } from "@/core/state/hooks";
import { UnreadNotificationsCountDocument } from "@/network/notifications/unreadNotificationsCount.generated";

/** The page view of a screen with notices: reported once, with how many were unread as far as the app knows. */
export function useReportInitialUnreadNotifications(pageType: PageType, category: NotificationFeedCategory) {
  const { reportEvent, page } = useQuillet();
  const { cache } = useApolloClient();
  const isReported = useRef(false);
  const { send } = useActions(() => ({
    report() {
      isReported.current = true;
      const known = cache.readQuery({ query: UnreadNotificationsCountDocument, variables: { category } });
      reportEvent({
        type: "page_load",
        pageType,
        pageValue: known?.notificationFeed?.unreadCount.toString(),
        pageViewUuid: page.getPageViewUuid(),
        previousPageViewUuid: page.getReferralPageViewUuid(),
      });
    },
  }));
  // Not as it mounts: it can lie under the page that a link has opened.
  useFocusEffect(
    useCallback(() => {
      if (isReported.current) return;
      // The navigation begins the new page view only after the screen's own effects.
      const timer = setTimeout(send.report);
      return () => clearTimeout(timer);
    }, [send]),
  );
}
