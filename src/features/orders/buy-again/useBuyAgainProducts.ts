import { NetworkStatus } from "@apollo/client";
import { computed } from "@preact/signals-react";
import { useEventBusConsumer } from "@/core/eventBus";
import { useActions, useConst } from "@/core/state/hooks";
import { showQueryError } from "@/network/hooks/showQueryError";
import { updatePaginatedQuery } from "@/network/hooks/updatePaginatedQuery";
import { useQuerySignal } from "@/network/hooks/useQuerySignal";
import { BuyAgainProductsDocument } from "./buyAgain.generated";

/** Everybody asks for the same first page, and so shares one list. */
const FIRST_PAGE = { first: 10 };

/** What the user has bought before, the last first, page by page. */
export function useBuyAgainProducts({ pageSize = 10 } = {}) {
  const query = useQuerySignal(BuyAgainProductsDocument, {
    variables: FIRST_PAGE,
    fetchPolicy: "cache-and-network",
    notifyOnNetworkStatusChange: true,
    // The shelf does without, and the screen shows the failure.
    useDefaultErrorHandling: false,
  });
  const state = useConst(() => {
    const list = computed(() => query.data.value?.buyAgainProducts);
    return {
      list,
      products: computed(() => list.value?.nodes ?? []),
      hasNextPage: computed(() => list.value?.pageInfo.hasNextPage ?? false),
      isLoading: computed(() => !query.interactive.value && !query.error.value),
    };
  });
  const { send } = useActions(() => ({
    async fetchMore() {
      const pageInfo = state.list.peek()?.pageInfo;
      if (!pageInfo?.hasNextPage || query.networkStatus.peek() < NetworkStatus.ready) return;
      await query
        .fetchMore({
          variables: { first: pageSize, after: pageInfo.endCursor },
          updateQuery: updatePaginatedQuery("buyAgainProducts"),
        })
        .catch(showQueryError);
    },
    async refetch() {
      await query.refetch().catch(showQueryError);
    },
  }));
  useEventBusConsumer({
    eventIds: ["buy_again_add_to_cart_failed", "refetch_buy_again_products"],
    // The user didn't ask for it, and what is shown stays.
    observer: () => void query.refetch().catch(() => undefined),
  });
  return { ...state, ...send, error: query.error };
}
