import { produceEventBusEvent } from "@/core/eventBus";
import { NavigationSourceType } from "@/navigation/pageViews/navigationSource";
import type { FormattedNotification } from "./formattedNotification";
import { useOpenOverOrder } from "./useOpenOverOrder";

/** The emissions of an order's way have been made up for. */
export function useCarbonOffsetNotification() {
  const openOverOrder = useOpenOverOrder();
  return ({ data: { order_id: orderId = "" }, foreground }: FormattedNotification) => {
    produceEventBusEvent("carbon_offset_notification_received", { orderId });
    if (foreground) return;
    const navigationSource = { type: NavigationSourceType.CarbonNotification };
    openOverOrder({ orderId, navigationSource }, "CarbonDetails");
  };
}
