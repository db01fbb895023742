/*
 * Opens the order that a package link names, or goes home when it names a tracker, and produces an
 * event in both cases.
 */
import { produceEventBusEvent } from "@/core/eventBus";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { log } from "@/observability/metrics";
import { useHomeNavigationHandler } from "../home";

/** Links in mails about a package name an order or, the older ones, a tracker. Trackers have no screen any more. */
export function usePackageLinkHandler() {
  const navigation = useTovoNavigation();
  const { navigateToHome } = useHomeNavigationHandler();
  return {
    navigateFromPackageEmail({ id, order }: { id?: unknown; order?: unknown } = {}) {
      // The values come from outside untyped; without a text id nothing happens.
      if (typeof id !== "string") return;
      // String() accepts both true and "true". When order is missing it becomes "undefined", so
      // neither branch runs.
      if (String(order) === "true") {
        produceEventBusEvent("deep_link_to_order_management", { orderId: id });
        const params = { screen: "OrderManagement", params: { orderId: id }, initial: false };
        navigation.navigate("App", { screen: "Home", params });
      }
      if (String(order) === "false") {
        produceEventBusEvent("deep_link_to_tracker_details", { trackerId: id });
        log("Attemped to navigate to tracker details using tracker ID in usePathHandlerDeprecated", {
          trackerId: id,
        });
        navigateToHome();
      }
    },
  };
}
