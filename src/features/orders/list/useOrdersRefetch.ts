import { OrdersTrackingInteractionType } from "@/analytics/vocabulary";
import { produceEventBusEvent } from "@/core/eventBus";
import type { EventId } from "@/core/eventBusEvents";
import { useActions } from "@/core/state/hooks";
import { type ReportEvent, reportOrdersTrackingEvent } from "./reportOrdersTrackingEvent";

interface Options {
  refetchOrders: () => Promise<unknown>;
  refetchNotices: () => Promise<unknown>;
  reportEvent: ReportEvent;
}

/** Asks anew for all that the orders tab shows: for a user who pulls it, and for what happens elsewhere in the app. */
export function useOrdersRefetch({ refetchOrders, refetchNotices, reportEvent }: Options) {
  const { send } = useActions(() => ({
    async refetch() {
      await Promise.all([refetchOrders(), refetchNotices()]);
      produceEventBusEvent("refetch_buy_again_products");
      produceEventBusEvent("refetch_upcoming_payments_card");
    },
    async reportAndRefetch(payload: unknown, eventId: EventId) {
      const { OrdersListBusEvent } = OrdersTrackingInteractionType;
      reportOrdersTrackingEvent(OrdersListBusEvent, reportEvent, { eventId, payload });
      try {
        await send.refetch();
      } catch {
        // The user didn't ask for it, and what the list shows stays.
      }
    },
  }));
  return send;
}
