import { useApolloClient } from "@apollo/client/react";
import { produceEventBusEvent } from "@/core/eventBus";
import { t } from "@/core/i18n/translator";
import { useActions } from "@/core/state/hooks";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { makeChange } from "@/network/changes/makeChange";
import { useEvictOnLeave } from "@/network/hooks/useEvictOnLeave";
import { log } from "@/observability/metrics";
import { useAlert } from "@/shared/components/alert/useAlert";
import { useToast } from "@/shared/components/toast/useToast";
import { DeliveryMarksDocument } from "@/shop/orders/deliveryMarking.generated";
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
      const leave = () => {
        showInfo(t("Toasts.Package.Deleted"));
        produceEventBusEvent("tracker_deleted", { trackerId: id, rezeId });
        evictOnLeave(id);
        // The user may have gone on meanwhile: what they opened since stays.
        if (navigation.isFocused()) navigation.goBack();
      };
      try {
        const refusals = await makeChange(client, {
          async send(): Promise<readonly { message: string }[] | undefined> {
            const variables = { deliveryId: id };
            const { data } = await client.mutate({ mutation: DeliveryDeleteDocument, variables });
            return data?.deliveryDelete?.userErrors;
          },
          // The screen would lose its package before it leaves.
          question: { query: DeliveryMarksDocument, variables: { deliveryId: id }, fetchPolicy: "no-cache" },
          find: ({ delivery: found }) => (found ? undefined : []),
          onLate: leave,
        });
        if (refusals?.length !== 0) throw new Error(refusals?.[0]?.message ?? "The package wasn't deleted");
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
      leave();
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
