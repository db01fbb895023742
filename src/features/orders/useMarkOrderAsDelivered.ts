import { useApolloClient } from "@apollo/client/react";
import { OrderDeliveryType } from "@app/schema";
import { useQuillet } from "@/analytics/useQuillet";
import { InteractionType } from "@/analytics/vocabulary";
import { produceEventBusEvent } from "@/core/eventBus";
import { t } from "@/core/i18n/translator";
import { useActions } from "@/core/state/hooks";
import { refetchShown } from "@/network/hooks/refetchShown";
import { useToast } from "@/shared/components/toast/useToast";
import { OrderMarkAsDeliveredDocument } from "./orderMarking.generated";

export interface OrderToMark {
  id: string;
  reze?: { id: string } | null;
  deliveryType: OrderDeliveryType | null;
}

export const markedAsDeliveredText = ({ deliveryType }: Pick<OrderToMark, "deliveryType">) =>
  t(deliveryType === OrderDeliveryType.pick_up ? "Toasts.MarkedAsPickedUp" : "Toasts.MarkedAsDelivered");

/** Marks an order as delivered or picked up, and tells the user how that went. Never fails. */
export function useMarkOrderAsDeliveredMutation() {
  const client = useApolloClient();
  const { showInfo, showErrorWithNetworkCheck } = useToast();
  return useActions(() => ({
    /** `onSent` doesn't wait for the answer. */
    async mark(order: OrderToMark, onSent: () => void) {
      const answer = client.mutate({
        mutation: OrderMarkAsDeliveredDocument,
        variables: { orderId: order.id },
      });
      onSent();
      try {
        const { data } = await answer;
        const { order: marked, userErrors } = data?.orderMarkAsDelivered ?? {};
        if (!marked || userErrors?.length) return showErrorWithNetworkCheck();
      } catch {
        return showErrorWithNetworkCheck();
      }
      showInfo(markedAsDeliveredText(order));
      refetchShown(client, "OrderHistory", "OrdersOrderHistory");
      produceEventBusEvent("order_marked_as_delivered", { orderId: order.id, rezeId: order.reze?.id });
    },
  })).send.mark;
}

/** The same from a list or page of the user's orders, reported as such. */
export function useMarkOrderAsDelivered(order: OrderToMark & { isStale: boolean | null }) {
  const mark = useMarkOrderAsDeliveredMutation();
  const { reportEvent, page } = useQuillet();
  return {
    canBeMarkedAsDelivered: !!order.isStale,
    onMarkOrderAsDelivered: () =>
      mark(order, () =>
        reportEvent({
          type: "interaction",
          interactionType: InteractionType.OrderManagementMarkAsDelivered,
          uiComponentId: "mark_stale_order_as_delivered_button",
          pageType: page.getPageType(),
          interactionValue: order.id,
        }),
      ),
  };
}
