import { produceEventBusEvent } from "@/core/eventBus";
import { NavigationSourceType } from "@/navigation/pageViews/navigationSource";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import type { FormattedNotification } from "./formattedNotification";
import { useOpenOverOrder } from "./useOpenOverOrder";

const navigationSource = { type: NavigationSourceType.InstallmentsNotification };

/** News of what the user pays in instalments. The wallet knows some of it without an order. */
export function useHandleInstallmentOrderNotification() {
  const navigation = useTovoNavigation();
  const openOverOrder = useOpenOverOrder();
  return ({ data, foreground }: FormattedNotification) => {
    const { order_id: orderId, pay_order_id: payOrderId } = data;
    produceEventBusEvent("installments_order_notification_received", { orderId, payOrderId });
    if (foreground) return;
    if (orderId) {
      openOverOrder({ orderId, navigationSource }, "InstallmentDetails", { orderId, showFooter: true });
    } else if (payOrderId) {
      navigation.navigate("App", {
        screen: "Home",
        params: {
          screen: "InstallmentDetails",
          initial: false,
          params: { navigationSource, payOrderId, showFooter: true },
        },
      });
    }
  };
}
