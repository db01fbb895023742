import { useApolloClient } from "@apollo/client/react";
import { OrderDeliveryType } from "@app/schema";
import { useQuillet } from "@/analytics/useQuillet";
import { InteractionType } from "@/analytics/vocabulary";
import { produceEventBusEvent } from "@/core/eventBus";
import { t } from "@/core/i18n/translator";
import { useActions } from "@/core/state/hooks";
import { makeChange } from "@/network/changes/makeChange";
import { refetchShown } from "@/network/hooks/refetchShown";
import { useToast } from "@/shared/components/toast/useToast";
import { markedOrderIn } from "./markedOrderIn";
import {
  type MarkedOrderFragment,
  OrderMarkAsDeliveredDocument,
  OrderMarkAsDeliveredUndoDocument,
  OrderMarksDocument,
} from "./orderMarking.generated";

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
    isDelivered: true,
    textOf: markedAsDeliveredText,
    async change(orderId) {
      const { data } = await client.mutate({
        mutation: OrderMarkAsDeliveredDocument,
        variables: { orderId },
      });
      return markedOrderIn(data?.orderMarkAsDelivered);
    },
  });
}

/** Takes the mark back in the same way. */
export function useMarkOrderAsDeliveredUndo() {
  const client = useApolloClient();
  return useMarking({
    event: "order_marked_as_delivered_undo",
    isDelivered: false,
    textOf: markedAsDeliveredUndoText,
    async change(orderId) {
      const { data } = await client.mutate({
        mutation: OrderMarkAsDeliveredUndoDocument,
        variables: { orderId },
      });
      return markedOrderIn(data?.orderMarkAsDeliveredUndo);
    },
  });
}

interface Marking {
  event: "order_marked_as_delivered" | "order_marked_as_delivered_undo";
  /** What the order is marked as then. */
  isDelivered: boolean;
  /** Of the toast when it has worked. */
  textOf: (order: OrderToMark) => string;
  change: (orderId: string) => Promise<MarkedOrderFragment | null | undefined>;
}

function useMarking({ event, isDelivered, textOf, change }: Marking) {
  const client = useApolloClient();
  const { showInfo, showErrorWithNetworkCheck } = useToast();
  return useActions(() => ({
    /** `onSent` doesn't wait for the answer. */
    async mark(order: OrderToMark, onSent: () => void) {
      const orderId = order.id;
      const tellOthers = () => {
        refetchShown(client, "OrderHistory", "OrdersOrderHistory");
        produceEventBusEvent(event, { orderId, rezeId: order.reze?.id });
      };
      const answer = makeChange(client, {
        send: () => change(orderId),
        question: { query: OrderMarksDocument, variables: { orderId } },
        find: ({ order: found }) => (found?.markedAsDelivered === isDelivered ? found : undefined),
        onLate: tellOthers,
      }).catch(() => undefined);
      onSent();
      if (!(await answer)) return showErrorWithNetworkCheck();
      showInfo(textOf(order));
      tellOthers();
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
