// What happens in the app around a mini or its block, straight from the app's event bus.
import { useEventBusConsumer } from "@/core/eventBus";
import type { EventPayloads } from "@/core/eventBusEvents";

type Observer<Id extends keyof EventPayloads> = (payload: EventPayloads[Id], eventId: Id) => void;

export const useOnMiniAppFocused = (observer: Observer<"mini_app_focused">) =>
  useEventBusConsumer({ eventId: "mini_app_focused", observer });

export const useOnMiniAppBlurred = (observer: Observer<"mini_app_blurred">) =>
  useEventBusConsumer({ eventId: "mini_app_blurred", observer });

export const useOnMiniAppClosed = (observer: Observer<"mini_app_closed">) =>
  useEventBusConsumer({ eventId: "mini_app_closed", observer });

/** Another variant was chosen on the product's page. */
export const useOnVariantUpdated = (observer: Observer<"selected_variant_change">) =>
  useEventBusConsumer({ eventId: "selected_variant_change", observer });

/**
 * Calls back with the number of an order that the shopper has just made. The latest callback is called, whatever
 * `dependencies` say: older minis hand them over.
 */
export function useCheckoutSuccessfully(
  callback: (corvaneOrderId: string) => void,
  _dependencies: readonly unknown[] = [],
) {
  useEventBusConsumer({
    eventIds: ["checkout_successful", "order_confirmed"],
    observer(order) {
      const { corvaneOrderId } = (order ?? {}) as { corvaneOrderId?: string };
      if (corvaneOrderId) callback(corvaneOrderId);
    },
  });
}
