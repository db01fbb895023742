import { OrderDeliveryStatus } from "@app/schema";
import { useQuillet } from "@/analytics/useQuillet";
import { InteractionType } from "@/analytics/vocabulary";
import { t } from "@/core/i18n/translator";
import type { OrderInListFragment } from "@/features/orders/data/ordersList.generated";
import { useMarkOrderArchived } from "@/features/orders/useMarkOrderArchived";
import { markedAsDeliveredText, useMarkOrderAsDelivered } from "@/features/orders/useMarkOrderAsDelivered";
import { useToast } from "@/shared/components/toast/useToast";
import { hasArrived } from "@/shop/orders/status/deliveryStatus";
import { useRemoveRow } from "./useRemoveRow";

type Order = Pick<
  OrderInListFragment,
  "id" | "reze" | "deliveryType" | "deliveryStatus" | "markedAsDelivered" | "deliveries" | "isStale"
>;

/** What a swipe over an order offers. Its toasts come at once; that of a failure takes their place. */
export function useOrderSwipeActions(order: Order) {
  const { reportEvent } = useQuillet();
  const { showInfo } = useToast();
  const archiveOrder = useMarkOrderArchived();
  const { onMarkOrderAsDelivered } = useMarkOrderAsDelivered(order);
  const removeRow = useRemoveRow();
  const report = (interactionType: InteractionType) =>
    reportEvent({ type: "interaction", interactionType, interactionValue: order.id });

  return {
    canBeMarkedAsDelivered: !isOrderDelivered(order),
    markAsArchived() {
      report(InteractionType.OrderCardArchived);
      showInfo(t("OrderDetails.Order.OrderArchived"));
      return removeRow(() => archiveOrder({ archived: true, order }));
    },
    markAsDelivered() {
      report(InteractionType.OrderCardMarkedAsDelivered);
      void onMarkOrderAsDelivered();
      showInfo(markedAsDeliveredText(order));
    },
  };
}

function isOrderDelivered({ deliveries, markedAsDelivered, deliveryStatus }: Order) {
  const packages = deliveries?.nodes ?? [];
  return (
    (packages.length > 0 && packages.every(({ status }) => hasArrived(status))) ||
    !!markedAsDelivered ||
    deliveryStatus === OrderDeliveryStatus.delivered ||
    deliveryStatus === OrderDeliveryStatus.picked_up
  );
}
