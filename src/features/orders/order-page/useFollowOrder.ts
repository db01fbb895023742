import { useEventBusConsumer } from "@/core/eventBus";
import { isSame } from "@/core/lib/globalIds";
import { useOnValueChange } from "@/core/state/hooks";
import { askOnceConnected } from "@/network/hooks/askUntilAnswered";
import { useOnAppActivate } from "@/platform/appState";
import type { OrderManagementQuery } from "./orderPage.generated";

interface Followed {
  orderId: string;
  order: OrderManagementQuery["order"] | undefined;
  refetch: () => Promise<unknown>;
  /** For what the server is about to change. */
  startPolling: () => void;
}

/** Keeps an order's page true to what happens to the order elsewhere. */
export function useFollowOrder({ orderId, order, refetch, startPolling }: Followed) {
  const isThisOrder = ({ orderId: changed }: { orderId?: string }) => !!changed && isSame(orderId, changed);
  const renew = () => void refetch().catch(() => askOnceConnected(refetch));
  useEventBusConsumer({
    eventIds: [
      "installments_order_notification_received",
      "order_management_refetch",
      "order_notification_received",
    ],
    observer: (changed) => isThisOrder(changed) && renew(),
  });
  // Returns are also made in minis. News of a package don't say whose it is.
  useEventBusConsumer({ eventIds: ["mini_app_closed", "tracker_notification_received"], observer: renew });
  // Packages travel on while the app is away.
  useOnAppActivate(renew);
  // One that is marked on its own screen changes what can be done here, such as a review.
  const arrivals = order?.deliveries?.nodes.map(({ id, deliveredAt }) => `${id}: ${deliveredAt}`).join();
  useOnValueChange(arrivals, (_now, before) => before !== undefined && renew());
  useEventBusConsumer({
    eventIds: ["order_marked_as_delivered", "order_marked_as_delivered_undo", "branded_promise_claimed"],
    observer: (changed) => isThisOrder(changed) && startPolling(),
  });
}
