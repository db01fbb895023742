import { bugsnag } from "@/core/crash/bugsnag";
import { PageType } from "@/core/currentPage/pageType";
import { produceEventBusEvent } from "@/core/eventBus";
import { NavigationSourceType } from "@/navigation/pageViews/navigationSource";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import type { FormattedNotification } from "./formattedNotification";

/** News of a package. It leads to the order that the package belongs to, if any. */
export function useHandleTrackerNotification() {
  const navigation = useTovoNavigation();
  return ({ data, foreground }: FormattedNotification) => {
    produceEventBusEvent("tracker_notification_received");
    if (foreground) return;
    const { order_id: orderId, delivery_id: deliveryId, push_id: pageValue } = data;
    const open = (screen: string, params: object) =>
      navigation.navigate("App", {
        screen: "Home",
        params: {
          screen,
          params: {
            ...params,
            referral: { pageType: PageType.PushNotification, pageValue },
            navigationSource: { type: NavigationSourceType.Notification },
          },
        },
      });
    if (orderId) return open("OrderManagement", { orderId });
    if (deliveryId) return open("Delivery", { deliveryId });
    bugsnag.error(new Error("No order ID and no delivery ID in delivery notification"), (report) =>
      report.addMetadata("notification", { ...data }),
    );
  };
}
