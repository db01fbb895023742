import { useApolloClient } from "@apollo/client/react";
import { produceEventBusEvent } from "@/core/eventBus";
import { useActions } from "@/core/state/hooks";
import { refetchShown } from "@/network/hooks/refetchShown";
import { useToast } from "@/shared/components/toast/useToast";
import { OrderArchivedStateUpdateDocument } from "./orderMarking.generated";

interface Change {
  archived: boolean;
  order: { id: string; reze?: { id: string } | null };
}

/**
 * Archives an order or takes it out again. Answers whether the server did; when it didn't, the user is told.
 * Never fails.
 */
export function useMarkOrderArchived() {
  const client = useApolloClient();
  const { showErrorWithNetworkCheck } = useToast();
  return useActions(() => ({
    async change({ archived, order }: Change): Promise<boolean> {
      const { data } = await client.mutate({
        mutation: OrderArchivedStateUpdateDocument,
        variables: { orderId: order.id, archived },
        errorPolicy: "all",
      });
      const { order: changed, userErrors } = data?.orderArchivedStateUpdate ?? {};
      if (!changed || userErrors?.length) {
        showErrorWithNetworkCheck();
        return false;
      }
      refetchShown(client, "OrderHistory", "OrdersOrderHistory");
      produceEventBusEvent(archived ? "order_archived" : "order_unarchived", {
        orderId: order.id,
        rezeId: order.reze?.id,
      });
      return true;
    },
  })).send.change;
}
