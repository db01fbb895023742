import { produceEventBusEvent } from "@/core/eventBus";
import { NavigationSourceType } from "@/navigation/pageViews/navigationSource";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import type { FormattedNotification } from "./formattedNotification";
import { getOrderNotificationType } from "./notificationTypes";

/** News of an order. */
export function useHandleOrderNotification() {
  const navigation = useTovoNavigation();
  return (notification: FormattedNotification) => {
    const { order_id: orderId = "", push_id: notificationId } = notification.data;
    produceEventBusEvent("order_notification_received", { orderId });
    if (notification.foreground) return;
    const navigationSource = {
      type: NavigationSourceType.Notification,
      notificationType: getOrderNotificationType(notification),
      notificationId,
    };
    navigation.navigate("App", {
      screen: "Home",
      params: { screen: "OrderManagement", params: { orderId, navigationSource } },
    });
  };
}
