import { useApolloClient } from "@apollo/client/react";
import { PaymentMethod } from "@app/schema";
import { produceEventBusEvent } from "@/core/eventBus";
import { t } from "@/core/i18n/translator";
import { useActions } from "@/core/state/hooks";
import { OrderMarksDocument } from "@/features/orders/orderMarking.generated";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { makeChange } from "@/network/changes/makeChange";
import { refetchShown } from "@/network/hooks/refetchShown";
import { useEvictOnLeave } from "@/network/hooks/useEvictOnLeave";
import type { AlertParams } from "@/shared/components/alert/AlertBox";
import { useAlert } from "@/shared/components/alert/useAlert";
import { useModal } from "@/shared/components/modal/useModal";
import { useToast } from "@/shared/components/toast/useToast";
import { DeleteOrderAlert } from "./DeleteOrderAlert";
import { OrderDeleteDocument, type OrderInMenuFragment } from "./orderMenu.generated";

/** Asks first; then the order goes from the user's lists, and its page closes. */
export function useDeleteOrder(order: OrderInMenuFragment | null | undefined) {
  const client = useApolloClient();
  const navigation = useTovoNavigation();
  const evictOnLeave = useEvictOnLeave("Order");
  const deleteOrderAlert = useDeleteOrderAlert();
  const { showInfo, showErrorWithNetworkCheck } = useToast();

  const { send } = useActions(() => ({
    async remove({ id: orderId, reze }: OrderInMenuFragment) {
      const leave = () => {
        showInfo(t("Toasts.Order.Deleted"));
        refetchShown(client, "OrdersOrderHistory", "OrderHistory");
        produceEventBusEvent("order_deleted", { orderId, rezeId: reze?.id });
        evictOnLeave(orderId);
        // The user may have gone on meanwhile: what they opened since stays.
        if (navigation.isFocused()) navigation.goBack();
      };
      const isDeleted = await makeChange(client, {
        async send(): Promise<boolean> {
          const { data } = await client.mutate({ mutation: OrderDeleteDocument, variables: { orderId } });
          return data?.orderDelete?.userErrors.length === 0;
        },
        // The page would lose its order before it leaves.
        question: { query: OrderMarksDocument, variables: { orderId }, fetchPolicy: "no-cache" },
        find: ({ order: found }) => !found || undefined,
        onLate: leave,
      }).catch(() => false);
      // The page stays: the order does, too.
      if (isDeleted) leave();
      else showErrorWithNetworkCheck();
    },
    ask() {
      if (!order) return;
      deleteOrderAlert(order, {
        title: t("Modals.DeleteOrder.Title"),
        message: t("Modals.DeleteOrder.Body"),
        cancelText: t("Modals.DeleteOrder.Cancel"),
        destructiveText: t("Modals.DeleteOrder.Destructive"),
        onDestructive: () => void send.remove(order),
      });
    },
  }));
  return send.ask;
}

/** An order that is paid in instalments can be deleted only when all of them are paid. */
function useDeleteOrderAlert() {
  const showModal = useModal();
  const { showAlert } = useAlert();
  return (order: OrderInMenuFragment, deleteAlertOptions: AlertParams) => {
    const hasPlan = order.orderPayments?.some(
      ({ paymentMethod }) => paymentMethod === PaymentMethod.tovo_pay_installments,
    );
    if (!hasPlan) return showAlert(deleteAlertOptions);
    showModal(
      (dismissModal) => (
        <DeleteOrderAlert
          orderId={order.id}
          onAction={dismissModal}
          deleteAlertOptions={deleteAlertOptions}
        />
      ),
      { containerStyle: { justifyContent: "center" }, animationType: "fade" },
    );
  };
}
