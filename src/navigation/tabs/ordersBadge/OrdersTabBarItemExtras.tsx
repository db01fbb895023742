import { NotificationFeedCategory } from "@app/schema";
import { useEffect } from "react";
import { produceEventBusEvent } from "@/core/eventBus";
import { useUnreadNotificationCount } from "@/network/notifications/useUnreadNotificationCount";
import { Box } from "@/shared/components/box/Box";
import { AnimatedActivityBadge } from "@/shared/components/lists/AnimatedActivityBadge";
import { useDynamicHeightsEnabled } from "../switches";
import { useHasUnreadOrdersAndTrackersNotifications } from "./useHasUnreadOrdersAndTrackersNotifications";

/** The dot over the Orders tab's icon: something has happened to an order or a parcel. */
export function OrdersTabBarItemExtras({ focused }: { focused: boolean }) {
  const hasUnread = useHasUnreadOrdersAndTrackersNotifications();
  const { unreadNotificationsCount } = useUnreadNotificationCount({
    category: NotificationFeedCategory.ORDERS,
  });
  const { dynamicHeightsEnabled } = useDynamicHeightsEnabled();

  useEffect(() => {
    if (focused) produceEventBusEvent("orders_tab_opened");
  }, [focused]);

  return (
    <Box position="absolute" top={8} left={27} pointerEvents="none">
      <AnimatedActivityBadge
        size="space-12"
        show={!focused && (hasUnread || unreadNotificationsCount > 0)}
        // The dot stands off the icon by the bar's colour, which the floating bar keeps over every page.
        borderColor={dynamicHeightsEnabled ? "bg-fill-secondary" : "bg-fill-float"}
      />
    </Box>
  );
}
