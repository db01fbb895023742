// Keep the callbacks from one render to the next: a new one is registered anew.
import { useCallback, useEffect } from "react";
import type { EventPayloads } from "@/core/eventBusEvents";
import type { AppEvent } from "./appEvents";
import { useTovoAppEvents } from "./TovoAppEventsProvider";

type Callback<Event extends AppEvent> = (payload: EventPayloads[Event]) => void;

function useAppEvent<Event extends AppEvent>(event: Event, callback: Callback<Event>) {
  const { addEventListener } = useTovoAppEvents();
  useEffect(() => addEventListener(event, callback), [addEventListener, event, callback]);
}

export const useOnMiniFocused = (callback: Callback<"mini_app_focused">) =>
  useAppEvent("mini_app_focused", callback);
export const useOnMiniBlurred = (callback: Callback<"mini_app_blurred">) =>
  useAppEvent("mini_app_blurred", callback);
export const useOnMiniClosed = (callback: Callback<"mini_app_closed">) =>
  useAppEvent("mini_app_closed", callback);

/**
 * Calls back with the id of an order that the shopper has just made. The app can tell of one order twice. `dependencies`
 * are what the callback depends on.
 */
export function useCheckoutSuccessfully(
  callback: (orderId: string) => void,
  dependencies: readonly unknown[],
) {
  const { addEventListener } = useTovoAppEvents();
  const onOrder = useCallback(
    (order: unknown) => {
      const { corvaneOrderId } = (order ?? {}) as { corvaneOrderId?: string };
      if (corvaneOrderId) callback(corvaneOrderId);
    },
    [...dependencies, callback],
  );
  useEffect(() => {
    const stops = [
      addEventListener("checkout_successful", onOrder),
      addEventListener("order_confirmed", onOrder),
    ];
    return () => {
      for (const stop of stops.reverse()) stop();
    };
  }, [addEventListener, onOrder]);
}
