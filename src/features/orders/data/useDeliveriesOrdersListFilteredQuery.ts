import { useApolloClient } from "@apollo/client/react";
import { ReviewableStatus } from "@app/schema";
import { isSame } from "@/core/lib/globalIds";
import { useActions } from "@/core/state/hooks";
import { usePollingEnhancerSignal } from "@/network/hooks/usePollingEnhancerSignal";
import { DeliveriesOrdersListFilteredDocument, type OrderInListFragment } from "./ordersList.generated";
import { UNTIL_THEY_COME } from "./ordersToCome";
import { createQueryVariables, type ListedNode, useOrdersPages } from "./useOrdersPages";

/** The list of the orders tab, with what changes it without a request. */
export function useDeliveriesOrdersListFilteredQuery() {
  const { cache } = useApolloClient();
  const pages = useOrdersPages();
  const { query } = pages;
  const { startPolling } = usePollingEnhancerSignal(query);

  /** A list that nobody has loaded yet stays so. */
  const edit = (change: (nodes: readonly ListedNode[]) => ListedNode[]) =>
    cache.updateQuery(
      { query: DeliveriesOrdersListFilteredDocument, variables: createQueryVariables() },
      (loaded) => {
        const list = loaded?.deliveriesOrdersList;
        return list ? { deliveriesOrdersList: { ...list, nodes: change(list.nodes) } } : undefined;
      },
    );

  const { send } = useActions(() => ({
    refetch: () => query.refetch(),
    startPolling: () => startPolling(UNTIL_THEY_COME),
    removeFromStore({ orderId, trackerId }: { orderId?: string; trackerId?: string }) {
      const isGone = ({ __typename, id }: ListedNode) =>
        __typename === "Order" ? !!orderId && isSame(id, orderId) : id === trackerId;
      edit((nodes) => nodes.filter((node) => !isGone(node)));
    },
    /** Of an order that was only just paid, nothing can be reviewed yet. */
    updateOrderInStore({ order }: { order: OrderInListFragment }) {
      const items = order.lineItems?.nodes ?? [];
      const placed: OrderInListFragment = {
        ...order,
        totalItemCount: items.reduce((sum, { quantity }) => sum + (quantity ?? 1), 0),
        lineItems: order.lineItems && {
          ...order.lineItems,
          nodes: items.map((item) => ({ ...item, reviewableStatus: ReviewableStatus.NOT_REVIEWABLE })),
        },
      };
      edit((nodes) =>
        nodes.map((node) => (node.__typename === "Order" && isSame(node.id, order.id) ? placed : node)),
      );
    },
  }));
  return { ...pages, ...send };
}
