import { NotificationFeedCategory } from "@app/schema";
import { OrdersTrackingInteractionType } from "@/analytics/vocabulary";
import { produceEventBusEvent, useEventBusConsumer } from "@/core/eventBus";
import type { EventId } from "@/core/eventBusEvents";
import { BRING_ORDERS_LATER } from "@/features/orders/data/ordersToCome";
import type { useDeliveriesOrdersListFilteredQuery } from "@/features/orders/data/useDeliveriesOrdersListFilteredQuery";
import { type ReportEvent, reportOrdersTrackingEvent } from "./reportOrdersTrackingEvent";

type List = ReturnType<typeof useDeliveriesOrdersListFilteredQuery>;

interface Props extends Pick<List, "startPolling" | "removeFromStore" | "updateOrderInStore"> {
  reportEvent: ReportEvent;
  reportAndRefetch: (payload: unknown, eventId: EventId) => void;
  refetchNotifications: () => void;
}

/** Can come later too, but most are there at once. */
const BRING_AN_ORDER = [
  "order_confirmed",
  "storefront_webview_order_confirmed",
] as const satisfies readonly EventId[];

const CHANGE_ORDERS = [
  "account_added",
  "email_verified",
  "account_removed",
  "tracker_created",
  "account_verified",
  "order_unarchived",
  "deep_link_to_home",
  "account_automated",
  "tracker_unarchived",
  "account_reconnected",
  "deep_link_to_delivery",
  "buyer_token_processed",
  "order_marked_as_delivered",
  "order_notification_received",
  "tracker_marked_as_delivered",
  "deep_link_to_tracker_details",
  "tracker_notification_received",
  "deep_link_to_order_management",
  "order_marked_as_delivered_undo",
  "tracker_marked_as_delivered_undo",
  // What a connected mailbox holds comes long after the list has stopped asking for it.
  "searching_orders_notification_received",
  "installments_order_notification_received",
] as const satisfies readonly EventId[];

/** Keeps the orders list true to what happens elsewhere in the app. */
export function OrdersEventBusConsumers({
  reportEvent,
  startPolling,
  removeFromStore,
  updateOrderInStore,
  reportAndRefetch,
  refetchNotifications,
}: Props) {
  const report = (eventId: EventId, payload: unknown) =>
    reportOrdersTrackingEvent(OrdersTrackingInteractionType.OrdersListBusEvent, reportEvent, {
      eventId,
      payload,
    });

  useEventBusConsumer({
    eventId: "stale_notifications",
    observer: ({ category }) => category === NotificationFeedCategory.ORDERS && refetchNotifications(),
  });
  useEventBusConsumer({
    eventIds: BRING_ORDERS_LATER,
    observer(payload, eventId) {
      report(eventId, payload);
      startPolling();
    },
  });
  useEventBusConsumer({
    eventIds: BRING_AN_ORDER,
    observer(payload, eventId) {
      reportAndRefetch(payload, eventId);
      startPolling();
    },
  });
  useEventBusConsumer({ eventIds: CHANGE_ORDERS, observer: reportAndRefetch });
  useEventBusConsumer({
    eventIds: ["order_deleted", "order_archived", "tracker_deleted"],
    observer(gone, eventId) {
      if (eventId === "order_deleted") produceEventBusEvent("refetch_buy_again_products");
      report(eventId, gone);
      removeFromStore(gone);
    },
  });
  useEventBusConsumer({
    eventId: "loading_order_loaded",
    observer(payload, eventId) {
      report(eventId, { order: { id: payload.order.id } });
      updateOrderInStore(payload);
    },
  });
  return null;
}
