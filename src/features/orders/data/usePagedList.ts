import { NetworkStatus, type OperationVariables } from "@apollo/client";
import { computed } from "@preact/signals-react";
import { useActions, useConst } from "@/core/state/hooks";
import type { QuerySignals } from "@/network/hooks/QuerySignals";
import { showQueryError } from "@/network/hooks/showQueryError";
import { updatePaginatedQuery } from "@/network/hooks/updatePaginatedQuery";

interface List {
  nodes: readonly unknown[];
  pageInfo: { hasNextPage: boolean; endCursor: string | null };
}

interface Options<Variables> {
  /** What the page after this cursor is asked for with. */
  nextPage: (after: string | null) => Partial<Variables>;
  /** Default: the user is told as of any other query. */
  onNextPageError?: (error: unknown, variables: Partial<Variables>) => void;
}

/** What a screen shows and does of a list that comes page by page. `name` is its place in the query's answer. */
export function usePagedList<
  Name extends string,
  Data extends { [name in Name]: List | null },
  Variables extends OperationVariables,
>(
  query: QuerySignals<Data, Variables>,
  name: Name,
  { nextPage, onNextPageError = showQueryError }: Options<Variables>,
) {
  type Nodes = NonNullable<Data[Name]>["nodes"];
  const state = useConst(() => {
    const list = computed(() => query.data.value?.[name]);
    const none: Nodes = [];
    return {
      pageInfo: computed(() => list.value?.pageInfo),
      shown: {
        nodes: computed((): Nodes => list.value?.nodes ?? none),
        hasNextPage: computed(() => list.value?.pageInfo.hasNextPage ?? false),
        /** There is nothing to show yet. */
        isLoading: computed(() => !query.interactive.value && !query.error.value),
        /** There is nothing to show, and why. */
        hasFailed: computed(() => !query.interactive.value && !!query.error.value),
        refreshing: computed(() => query.networkStatus.value === NetworkStatus.refetch),
      },
    };
  });
  const { send } = useActions(() => ({
    async fetchMore() {
      const pageInfo = state.pageInfo.peek();
      if (!pageInfo?.hasNextPage || query.networkStatus.peek() < NetworkStatus.ready) return;
      const variables = nextPage(pageInfo.endCursor);
      await query
        .fetchMore({ variables, updateQuery: updatePaginatedQuery(name) })
        .catch((error) => onNextPageError(error, variables));
    },
    /** For a user who asks for it: says when that fails. */
    async refresh() {
      await query.refetch().catch(showQueryError);
    },
  }));
  return { ...state.shown, ...send };
}
