import { NetworkStatus, type WatchQueryFetchPolicy } from "@apollo/client";
import { updatePaginatedQuery } from "@/core/lib/updatePaginatedQuery";
import { useActions } from "@/core/state/hooks";
import { hasPageArrived } from "@/network/hooks/hasPageArrived";
import { useQuerySignal } from "@/network/hooks/useQuerySignal";
import {
  RezeProductSearchDocument,
  type RezeProductSearchQueryVariables,
} from "./rezeProductSearch.generated";

interface Options {
  variables: Omit<RezeProductSearchQueryVariables, "after">;
  fetchPolicy?: WatchQueryFetchPolicy;
  /** How many products each further page has. Default: as many as the first. */
  subsequentFetchLimit?: number;
  skip?: boolean;
}

/** Searches among the products of one store, page by page. Nothing rejects: the network status tells. */
export function useRezeProductSearch({
  variables,
  fetchPolicy,
  subsequentFetchLimit = variables.first ?? undefined,
  skip = false,
}: Options) {
  const query = useQuerySignal(RezeProductSearchDocument, {
    variables,
    fetchPolicy,
    notifyOnNetworkStatusChange: true,
    skip: skip || !variables.brokerId,
    useDefaultErrorHandling: false,
  });
  const { send } = useActions(() => ({
    async fetchMore() {
      // Read from the signals: a second call in the same frame must see that the first one has asked.
      const { hasNextPage, endCursor } = query.data.peek()?.rezeProductSearch?.pageInfo ?? {};
      if (!hasNextPage || query.networkStatus.peek() !== NetworkStatus.ready) return;
      const page = query.fetchMore({
        variables: { after: endCursor, first: subsequentFetchLimit, includeProductFilters: false },
        updateQuery: updatePaginatedQuery("rezeProductSearch"),
      });
      return hasPageArrived(page);
    },
    async refetch() {
      await query.refetch().catch(() => undefined);
    },
  }));
  return {
    ...send,
    results: query.data.value?.rezeProductSearch ?? undefined,
    loading: query.loading.value,
    networkStatus: query.networkStatus.value,
  };
}
