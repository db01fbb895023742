import { observeEventBus } from "@/core/eventBus";
import { isSame } from "@/core/lib/globalIds";
import type { NavigationSourceType } from "@/navigation/pageViews/navigationSource";
import type { StackScreenName } from "@/navigation/stacks/registry";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";

interface Order {
  orderId: string;
  navigationSource: { type: NavigationSourceType };
}

/** Milliseconds after which the user has gone elsewhere. */
const TIME_TO_ARRIVE = 5000;

/**
 * Opens an order, and over it what has happened to it. That has to wait until the order is there: of two steps at
 * once, the order would come out on top.
 */
export function useOpenOverOrder() {
  const navigation = useTovoNavigation();

  function isShown(orderId: string) {
    const { name, params } = navigation.getCurrentRoute() ?? {};
    return name === "OrderManagement" && isSame((params as Partial<Order>)?.orderId, orderId);
  }

  return (order: Order, name: StackScreenName, params?: object) => {
    const stop = observeEventBus(["navigation_state_change"], () => {
      if (!isShown(order.orderId)) return;
      stop();
      navigation.navigate(name, { ...params, navigationSource: order.navigationSource });
    });
    setTimeout(stop, TIME_TO_ARRIVE);
    navigation.navigate("App", {
      screen: "Home",
      params: { screen: "OrderManagement", initial: false, params: order },
    });
  };
}
