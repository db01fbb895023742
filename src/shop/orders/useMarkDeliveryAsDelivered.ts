import { useApolloClient } from "@apollo/client/react";
import { DeliveryMethodType } from "@app/schema";
import { t } from "@/core/i18n/translator";
import { useActions } from "@/core/state/hooks";
import { makeChange } from "@/network/changes/makeChange";
import { refetchShown } from "@/network/hooks/refetchShown";
import { useToast } from "@/shared/components/toast/useToast";
import {
  DeliveryMarkAsDeliveredDocument,
  DeliveryMarkAsDeliveredUndoDocument,
  DeliveryMarksDocument,
  type MarkedDeliveryFragment,
} from "./deliveryMarking.generated";
import { hasArrived } from "./status/deliveryStatus";

interface Payload {
  delivery: MarkedDeliveryFragment | null;
  userErrors: readonly object[];
}

const deliveryIn = (payload: Payload | null | undefined) =>
  payload?.userErrors.length ? undefined : payload?.delivery;

type MarkAsDelivered = (deliveryId: string, onSuccess?: () => void) => Promise<void>;

/** Marks a delivery as delivered or picked up, and tells the user how that went. Never fails. */
export function useMarkDeliveryAsDelivered(): MarkAsDelivered {
  const client = useApolloClient();
  const { showInfo, showErrorWithNetworkCheck } = useToast();
  const { send } = useActions(() => ({
    async mark(deliveryId: string, onSuccess?: () => void) {
      const delivery = await makeChange(client, {
        async send() {
          const variables = { deliveryId };
          const { data } = await client.mutate({ mutation: DeliveryMarkAsDeliveredDocument, variables });
          return deliveryIn(data?.deliveryMarkAsDelivered);
        },
        question: { query: DeliveryMarksDocument, variables: { deliveryId } },
        find: ({ delivery: found }) => (hasArrived(found?.status) ? found : undefined),
      }).catch(() => undefined);
      if (!delivery) return showErrorWithNetworkCheck();
      const isPickup = delivery.deliveryMethodType === DeliveryMethodType.PICK_UP;
      showInfo(t(isPickup ? "Toasts.MarkedAsPickedUp" : "Toasts.MarkedAsDelivered"));
      refetchShown(client, "OrderHistory", "OrdersOrderHistory");
      onSuccess?.();
    },
  }));
  return send.mark;
}

/** Takes the mark back, and tells the user how that went. Never fails. */
export function useMarkDeliveryAsDeliveredUndo(): (deliveryId: string) => Promise<void> {
  const client = useApolloClient();
  const { showInfo, showErrorWithNetworkCheck } = useToast();
  const { send } = useActions(() => ({
    async undo(deliveryId: string) {
      const delivery = await makeChange(client, {
        async send() {
          const variables = { deliveryId };
          const { data } = await client.mutate({ mutation: DeliveryMarkAsDeliveredUndoDocument, variables });
          return deliveryIn(data?.deliveryMarkAsDeliveredUndo);
        },
        question: { query: DeliveryMarksDocument, variables: { deliveryId } },
        find: ({ delivery: found }) => (found && !hasArrived(found.status) ? found : undefined),
      }).catch(() => undefined);
      if (!delivery) return showErrorWithNetworkCheck();
      showInfo(t("Toasts.MarkedAsDeliveredUndo"));
      refetchShown(client, "OrderHistory", "OrdersOrderHistory");
    },
  }));
  return send.undo;
}
