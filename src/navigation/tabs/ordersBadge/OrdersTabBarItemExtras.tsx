import { NotificationFeedCategory } from "@app/schema";
import { useEffect } from "react";
import { useAnimatedStyle } from "react-native-reanimated";
import { DEFAULT_CURRENT_PAGE_CONTEXT, useCurrentPageData } from "@/core/currentPage/context";
import { produceEventBusEvent } from "@/core/eventBus";
import { useUnreadNotificationCount } from "@/network/notifications/useUnreadNotificationCount";
import { Box } from "@/shared/components/box/Box";
import { AnimatedActivityBadge } from "@/shared/components/lists/AnimatedActivityBadge";
import { useTheme } from "@/shared/components/theme/theme";
import { useDynamicHeightsEnabled } from "../switches";
import { useHasUnreadOrdersAndTrackersNotifications } from "./useHasUnreadOrdersAndTrackersNotifications";

/** The dot over the Orders tab's icon: something has happened to an order or a parcel. */
export function OrdersTabBarItemExtras({ focused }: { focused: boolean }) {
  const hasUnread = useHasUnreadOrdersAndTrackersNotifications();
  const { unreadNotificationsCount } = useUnreadNotificationCount({
    category: NotificationFeedCategory.ORDERS,
  });
  const { dynamicHeightsEnabled } = useDynamicHeightsEnabled();

  const ring = useRingStyle();

  useEffect(() => {
    if (focused) produceEventBusEvent("orders_tab_opened");
  }, [focused]);

  return (
    <Box position="absolute" top={8} left={27} pointerEvents="none">
      <AnimatedActivityBadge
        size="space-12"
        show={!focused && (hasUnread || unreadNotificationsCount > 0)}
        borderColor="bg-fill-secondary"
        style={dynamicHeightsEnabled ? undefined : ring}
      />
    </Box>
  );
}

const UNSET = DEFAULT_CURRENT_PAGE_CONTEXT.bottomTabBarColor.value;

/** The dot stands off the icon by the bar's colour: that of the page, or else the theme's. */
function useRingStyle() {
  const { bottomTabBarColor } = useCurrentPageData();
  const { colors } = useTheme();
  const fill = colors["bg-fill-float"];
  return useAnimatedStyle(() => {
    const color = bottomTabBarColor.get();
    return { borderColor: color === UNSET ? fill : color };
  });
}
