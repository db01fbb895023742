import { type ApolloCache, NetworkStatus } from "@apollo/client";
import { useApolloClient } from "@apollo/client/react";
import { computed } from "@preact/signals-react";
import { useEventBusConsumer } from "@/core/eventBus";
import { isSame } from "@/core/lib/globalIds";
import { useActions, useConst } from "@/core/state/hooks";
import { showQueryError } from "@/network/hooks/showQueryError";
import { updatePaginatedQuery } from "@/network/hooks/updatePaginatedQuery";
import { usePollingEnhancerSignal } from "@/network/hooks/usePollingEnhancerSignal";
import { useQuerySignal } from "@/network/hooks/useQuerySignal";
import { useAuthentication } from "@/network/session/authentication";
import {
  DeliveriesOrdersListFilteredDocument,
  type DeliveriesOrdersListFilteredQuery,
} from "./ordersList.generated";

export const QUERY_PAGE_SIZE = 10;

export type ListedNode = NonNullable<
  DeliveriesOrdersListFilteredQuery["deliveriesOrdersList"]
>["nodes"][number];

export const createQueryVariables = (after?: string | null) => ({
  pageSize: QUERY_PAGE_SIZE,
  after,
  archived: false,
});

/** Takes an order or a package out of the list. One that nobody has loaded yet stays so. */
function removeFromStore(
  cache: ApolloCache,
  { orderId, trackerId }: { orderId?: string; trackerId?: string },
) {
  const isGone = ({ __typename, id }: ListedNode) =>
    __typename === "Order" ? !!orderId && isSame(id, orderId) : id === trackerId;
  cache.updateQuery(
    { query: DeliveriesOrdersListFilteredDocument, variables: createQueryVariables() },
    (loaded) => {
      const list = loaded?.deliveriesOrdersList;
      if (!list?.nodes.some(isGone)) return undefined;
      return { deliveriesOrdersList: { ...list, nodes: list.nodes.filter((node) => !isGone(node)) } };
    },
  );
}

/** The user's orders and packages, the newest first. */
export function useDeliveriesOrdersListFilteredQuery() {
  const { isLoggedIn } = useAuthentication();
  const { cache } = useApolloClient();
  const query = useQuerySignal(DeliveriesOrdersListFilteredDocument, {
    variables: createQueryVariables(),
    skip: !isLoggedIn.value,
    fetchPolicy: "cache-and-network",
    notifyOnNetworkStatusChange: true,
    // The screen shows the failure while it has nothing else.
    useDefaultErrorHandling: false,
  });
  const { startPolling } = usePollingEnhancerSignal(query);
  const state = useConst(() => {
    const list = computed(() => query.data.value?.deliveriesOrdersList);
    return {
      list,
      nodes: computed((): readonly ListedNode[] => list.value?.nodes ?? []),
      hasNextPage: computed(() => list.value?.pageInfo.hasNextPage ?? false),
      refreshing: computed(() => query.networkStatus.value === NetworkStatus.refetch),
    };
  });

  const { send } = useActions(() => ({
    async refetch() {
      await query.refetch().catch(showQueryError);
    },
    async fetchMore() {
      const pageInfo = state.list.peek()?.pageInfo;
      if (!pageInfo?.hasNextPage || query.networkStatus.peek() < NetworkStatus.ready) return;
      await query
        .fetchMore({
          variables: createQueryVariables(pageInfo.endCursor),
          updateQuery: updatePaginatedQuery("deliveriesOrdersList"),
        })
        .catch(showQueryError);
    },
    /** For orders that the server is still on its way to. */
    startPolling: () => startPolling({ pollInterval: 1000, pollCount: 5, exponential: true }),
  }));
  useEventBusConsumer({
    eventIds: [
      "order_confirmed",
      "storefront_webview_order_confirmed",
      "account_automated_with_gmail",
      "outlook_account_added",
    ],
    observer: () => send.startPolling(),
  });
  useEventBusConsumer({ eventId: "account_added", observer: () => void send.refetch() });
  useEventBusConsumer({
    eventIds: ["order_archived", "order_deleted", "tracker_deleted"],
    observer: (gone) => removeFromStore(cache, gone),
  });

  return { ...state, ...send, error: query.error, isLoading: query.loading, interactive: query.interactive };
}
