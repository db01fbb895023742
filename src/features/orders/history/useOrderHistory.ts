import { NetworkStatus } from "@apollo/client";
import { OrdersAndTrackingSortBy } from "@app/schema";
import { computed } from "@preact/signals-react";
import { t } from "@/core/i18n/translator";
import { useActions, useConst } from "@/core/state/hooks";
import { showQueryError } from "@/network/hooks/showQueryError";
import { updatePaginatedQuery } from "@/network/hooks/updatePaginatedQuery";
import { useQuerySignal } from "@/network/hooks/useQuerySignal";
import { log } from "@/observability/metrics";
import { useToast } from "@/shared/components/toast/useToast";
import { OrderHistoryDocument } from "./orderHistory.generated";

const INITIAL_PAGINATION_SIZE = 20;
const PAGINATION_SIZE = 10;

const wanted = { archived: false, sortBy: OrdersAndTrackingSortBy.PLACED_AT_DESC };

/** All that the user has ordered and not archived, the last order first, page by page. */
export function useOrderHistory() {
  const toast = useToast();
  const query = useQuerySignal(OrderHistoryDocument, {
    variables: { ...wanted, pageSize: INITIAL_PAGINATION_SIZE },
    fetchPolicy: "cache-and-network",
    notifyOnNetworkStatusChange: true,
    // The screen shows the failure while it has nothing else.
    useDefaultErrorHandling: false,
  });
  const state = useConst(() => {
    const list = computed(() => query.data.value?.deliveriesOrdersList);
    return {
      list,
      nodes: computed(() => list.value?.nodes ?? []),
      accounts: computed(() => query.data.value?.accounts ?? []),
      hasNextPage: computed(() => list.value?.pageInfo.hasNextPage ?? false),
      refreshing: computed(() => query.networkStatus.value === NetworkStatus.refetch),
      hasFailed: computed(() => !!query.error.value && !query.interactive.value),
    };
  });
  const { send } = useActions(() => ({
    async fetchMore() {
      const pageInfo = state.list.peek()?.pageInfo;
      if (!pageInfo?.hasNextPage || query.networkStatus.peek() < NetworkStatus.ready) return;
      const variables = { ...wanted, pageSize: PAGINATION_SIZE, after: pageInfo.endCursor };
      try {
        await query.fetchMore({ variables, updateQuery: updatePaginatedQuery("deliveriesOrdersList") });
      } catch (error) {
        toast.showErrorWithNetworkCheck(t("OrderHistory.FetchMore.Error"));
        log(error, { query: "OrderHistory", variables });
      }
    },
    async refresh() {
      await query.refetch().catch(showQueryError);
    },
  }));
  return { ...state, ...send, query };
}
