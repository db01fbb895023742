import { useApolloClient } from "@apollo/client/react";
import { DeliveryMethodType } from "@app/schema";
import { t } from "@/core/i18n/translator";
import { useActions } from "@/core/state/hooks";
import { refetchShown } from "@/network/hooks/refetchShown";
import { useToast } from "@/shared/components/toast/useToast";
import {
  DeliveryMarkAsDeliveredDocument,
  DeliveryMarkAsDeliveredUndoDocument,
} from "./deliveryMarking.generated";

type MarkAsDelivered = (deliveryId: string, onSuccess?: () => void) => Promise<void>;

/** Marks a delivery as delivered or picked up, and tells the user how that went. Never fails. */
export function useMarkDeliveryAsDelivered(): MarkAsDelivered {
  const client = useApolloClient();
  const { showInfo, showErrorWithNetworkCheck } = useToast();
  const { send } = useActions(() => ({
    async mark(deliveryId: string, onSuccess?: () => void) {
      try {
        const { data } = await client.mutate({
          mutation: DeliveryMarkAsDeliveredDocument,
          variables: { deliveryId },
        });
        const { delivery, userErrors } = data?.deliveryMarkAsDelivered ?? {};
        if (!delivery || userErrors?.length) return showErrorWithNetworkCheck();
        const isPickup = delivery.deliveryMethodType === DeliveryMethodType.PICK_UP;
        showInfo(t(isPickup ? "Toasts.MarkedAsPickedUp" : "Toasts.MarkedAsDelivered"));
      } catch {
        return showErrorWithNetworkCheck();
      }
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
      try {
        const { data } = await client.mutate({
          mutation: DeliveryMarkAsDeliveredUndoDocument,
          variables: { deliveryId },
        });
        const { delivery, userErrors } = data?.deliveryMarkAsDeliveredUndo ?? {};
        if (!delivery || userErrors?.length) return showErrorWithNetworkCheck();
      } catch {
        return showErrorWithNetworkCheck();
      }
      showInfo(t("Toasts.MarkedAsDeliveredUndo"));
      refetchShown(client, "OrderHistory", "OrdersOrderHistory");
    },
  }));
  return send.undo;
}
