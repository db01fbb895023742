import { useApolloClient } from "@apollo/client/react";
import { produceEventBusEvent } from "@/core/eventBus";
import { t } from "@/core/i18n/translator";
import { useActions } from "@/core/state/hooks";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { useEvictOnLeave } from "@/network/hooks/useEvictOnLeave";
import { log } from "@/observability/metrics";
import { useAlert } from "@/shared/components/alert/useAlert";
import { useToast } from "@/shared/components/toast/useToast";
import { DeliveryDeleteDocument, type DeliveryHeaderFragment } from "./deliveryMenu.generated";

const textOf = (name: string) => t(`DeliveryScreen.Header.OverflowMenu.Items.Delete.Dialog.${name}`);

/** Asks first; then the package goes from the user's lists, and its screen closes. */
export function useDeleteDelivery({ id, deliveryFlags, order }: DeliveryHeaderFragment) {
  const client = useApolloClient();
  const navigation = useTovoNavigation();
  const evictOnLeave = useEvictOnLeave("Delivery");
  const { showAlert } = useAlert();
  const { showInfo, showErrorWithNetworkCheck } = useToast();
  const rezeId = order?.reze?.id;

  const { send } = useActions(() => ({
    async remove() {
      try {
        const { data } = await client.mutate({
          mutation: DeliveryDeleteDocument,
          variables: { deliveryId: id },
        });
        const refusal = data?.deliveryDelete?.userErrors[0];
        if (!data?.deliveryDelete || refusal)
          throw new Error(refusal?.message ?? "The package wasn't deleted");
      } catch (error) {
        log(error, {
          message: "Error while deleting delivery in useOverflowMenuItemDeleteDelivery",
          rezeId,
          deliveryId: id,
          deliveryFlags: deliveryFlags?.join(),
        });
        showErrorWithNetworkCheck();
        return;
      }
      showInfo(t("Toasts.Package.Deleted"));
      produceEventBusEvent("tracker_deleted", { trackerId: id, rezeId });
      evictOnLeave(id);
      // The user may have gone on meanwhile: what they opened since stays.
      if (navigation.isFocused()) navigation.goBack();
    },
    ask: (onConfirmed: () => void) =>
      showAlert({
        title: textOf("Title"),
        message: textOf("Body"),
        cancelText: textOf("Cancel"),
        destructiveText: textOf("Destructive"),
        onDestructive() {
          onConfirmed();
          void send.remove();
        },
      }),
  }));
  return send.ask;
}
