import { useApolloClient } from "@apollo/client/react";
import type { NotificationFeedCategory } from "@app/schema";
import { useQuillet } from "@/analytics/useQuillet";
import type { PageType } from "@/core/currentPage/pageType";
import { useOnFirstPageView } from "@/navigation/pageViews/useOnFirstPageView";
import { UnreadNotificationsCountDocument } from "@/network/notifications/unreadNotificationsCount.generated";

/** The page view of a screen with notices: reported once, with how many were unread as far as the app knows. */
export function useReportInitialUnreadNotifications(pageType: PageType, category: NotificationFeedCategory) {
  const { reportEvent, page } = useQuillet();
  const { cache } = useApolloClient();
  useOnFirstPageView(() => {
    const known = cache.readQuery({ query: UnreadNotificationsCountDocument, variables: { category } });
    reportEvent({
      type: "page_load",
      pageType,
      pageValue: known?.notificationFeed?.unreadCount.toString(),
      pageViewUuid: page.getPageViewUuid(),
      previousPageViewUuid: page.getReferralPageViewUuid(),
    });
  });
}
