import { PageType } from "@/core/currentPage/pageType";
import { lazyScreen } from "@/navigation/stacks/lazyScreen";
import type { StackScreen } from "@/navigation/stacks/registry";

export default [
  {
    name: "Home.Notifications",
    getComponent: lazyScreen(() => import("./center/NotificationsCenterScreen"), "NotificationsCenterScreen"),
    // It says itself how much was unread at first.
    initialParams: { pageType: PageType.NotificationsCenter, autoReportPageView: "returns" },
  },
  {
    name: "Notifications.Settings",
    getComponent: lazyScreen(
      () => import("./settings/NotificationsSettingsScreen"),
      "NotificationsSettingsScreen",
    ),
    initialParams: { pageType: PageType.Notifications, autoReportPageView: true },
  },
] as const satisfies readonly StackScreen[];
