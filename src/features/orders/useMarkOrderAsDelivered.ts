import { useApolloClient } from "@apollo/client/react";
import { OrderDeliveryType } from "@app/schema";
import { useQuillet } from "@/analytics/useQuillet";
import { InteractionType } from "@/analytics/vocabulary";
import { produceEventBusEvent } from "@/core/eventBus";
import { t } from "@/core/i18n/translator";
import { useActions } from "@/core/state/hooks";
import { refetchShown } from "@/network/hooks/refetchShown";
import { useToast } from "@/shared/components/toast/useToast";
import { OrderMarkAsDeliveredDocument, OrderMarkAsDeliveredUndoDocument } from "./orderMarking.generated";

export interface OrderToMark {
  id: string;
  reze?: { id: string } | null;
  deliveryType: OrderDeliveryType | null;
}

export const markedAsDeliveredText = ({ deliveryType }: Pick<OrderToMark, "deliveryType">) =>
  t(deliveryType === OrderDeliveryType.pick_up ? "Toasts.MarkedAsPickedUp" : "Toasts.MarkedAsDelivered");

const markedAsDeliveredUndoText = ({ deliveryType }: Pick<OrderToMark, "deliveryType">) =>
  t(
    deliveryType === OrderDeliveryType.pick_up
      ? "Toasts.MarkedAsPickedUpUndo"
      : "Toasts.MarkedAsDeliveredUndo",
  );

/** Marks an order as delivered or picked up, and tells the user how that went. Never fails. */
export function useMarkOrderAsDeliveredMutation() {
  const client = useApolloClient();
  return useMarking({
    event: "order_marked_as_delivered",
    textOf: markedAsDeliveredText,
    async change(orderId) {
      const { data } = await client.mutate({
        mutation: OrderMarkAsDeliveredDocument,
        variables: { orderId },
      });
      return data?.orderMarkAsDelivered;
    },
  });
}

/** Takes the mark back in the same way. */
export function useMarkOrderAsDeliveredUndo() {
  const client = useApolloClient();
  return useMarking({
    event: "order_marked_as_delivered_undo",
    textOf: markedAsDeliveredUndoText,
    async change(orderId) {
      const { data } = await client.mutate({
        mutation: OrderMarkAsDeliveredUndoDocument,
        variables: { orderId },
      });
      return data?.orderMarkAsDeliveredUndo;
    },
  });
}

interface Marking {
  event: "order_marked_as_delivered" | "order_marked_as_delivered_undo";
  /** Of the toast when it has worked. */
  textOf: (order: OrderToMark) => string;
  change: (
    orderId: string,
  ) => Promise<{ order: object | null; userErrors: readonly object[] } | null | undefined>;
}

function useMarking({ event, textOf, change }: Marking) {
  const client = useApolloClient();
  const { showInfo, showErrorWithNetworkCheck } = useToast();
  return useActions(() => ({
    /** `onSent` doesn't wait for the answer. */
    async mark(order: OrderToMark, onSent: () => void) {
      const answer = change(order.id).catch(() => undefined);
      onSent();
      const { order: marked, userErrors } = (await answer) ?? {};
      if (!marked || userErrors?.length) return showErrorWithNetworkCheck();
      showInfo(textOf(order));
      refetchShown(client, "OrderHistory", "OrdersOrderHistory");
      produceEventBusEvent(event, { orderId: order.id, rezeId: order.reze?.id });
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
