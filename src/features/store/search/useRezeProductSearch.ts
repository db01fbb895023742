import type { WatchQueryFetchPolicy } from "@apollo/client";
import { useActions } from "@/core/state/hooks";
import { fetchNextPage } from "@/network/hooks/fetchNextPage";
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
    fetchMore: () =>
      fetchNextPage(query, "rezeProductSearch", (after) => ({
        after,
        first: subsequentFetchLimit,
        includeProductFilters: false,
      })),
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
