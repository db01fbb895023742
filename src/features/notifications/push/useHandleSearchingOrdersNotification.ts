import { produceEventBusEvent } from "@/core/eventBus";
import { t } from "@/core/i18n/translator";
import { useNavigateAutoImportOrders } from "@/features/order-import/connect/useNavigateAutoImportOrders";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { useToast } from "@/shared/components/toast/useToast";
import type { FormattedNotification } from "./formattedNotification";

/** The mailbox that the user has connected was searched for orders. */
export function useHandleSearchingOrdersNotification() {
  const navigation = useTovoNavigation();
  const { navigateAutoImportOrders } = useNavigateAutoImportOrders();
  const { showCta } = useToast();
  return ({ data, foreground }: FormattedNotification) => {
    const hasFound = Number(data.order_count) > 0;
    const result = hasFound ? "OrdersFound" : "OrdersNotFound";
    if (foreground) {
      showCta({
        text: t(`Toasts.SearchingOrders.${result}.Title`),
        subtext: t(`Toasts.SearchingOrders.${result}.Subtitle`),
        ctaText: t("Toasts.SearchingOrders.ViewCTA"),
        onCta: () => (hasFound ? navigation.navigate("App", { screen: "Home" }) : navigateAutoImportOrders()),
      });
    }
    produceEventBusEvent("searching_orders_notification_received");
  };
}
