import { NotificationFeedCategory } from "@app/schema";
import { PageType } from "@/core/currentPage/pageType";
import { useReportInitialUnreadNotifications } from "@/features/orders/notices/useReportInitialUnreadNotifications";
import { NotificationsCenterView } from "./NotificationsCenterView";

/** The page behind the bell. */
export function NotificationsCenterScreen() {
  useReportInitialUnreadNotifications(
    PageType.NotificationsCenter,
    NotificationFeedCategory.NOTIFICATION_CENTER,
  );
  return <NotificationsCenterView />;
}
