import { useApolloClient } from "@apollo/client/react";
import { produceEventBusEvent } from "@/core/eventBus";
import { useActions } from "@/core/state/hooks";
import { makeChange } from "@/network/changes/makeChange";
import { refetchShown } from "@/network/hooks/refetchShown";
import { useToast } from "@/shared/components/toast/useToast";
import { markedOrderIn } from "./markedOrderIn";
import { OrderArchivedStateUpdateDocument, OrderMarksDocument } from "./orderMarking.generated";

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
      const orderId = order.id;
      const tellOthers = () => {
        refetchShown(client, "OrderHistory", "OrdersOrderHistory");
        produceEventBusEvent(archived ? "order_archived" : "order_unarchived", {
          orderId,
          rezeId: order.reze?.id,
        });
      };
      const changed = await makeChange(client, {
        async send() {
          const variables = { orderId, archived };
          const { data } = await client.mutate({ mutation: OrderArchivedStateUpdateDocument, variables });
          return markedOrderIn(data?.orderArchivedStateUpdate);
        },
        question: { query: OrderMarksDocument, variables: { orderId } },
        find: ({ order: found }) => (found?.archived === archived ? found : undefined),
        onLate: tellOthers,
      }).catch(() => undefined);
      if (!changed) {
        showErrorWithNetworkCheck();
        return false;
      }
      tellOthers();
      return true;
    },
  })).send.change;
}
