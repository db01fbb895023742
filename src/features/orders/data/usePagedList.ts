import { NetworkStatus, type OperationVariables } from "@apollo/client";
import { computed, signal } from "@preact/signals-react";
import { once } from "es-toolkit/function/once";
import { useEffect } from "react";
import { updatePaginatedQuery } from "@/core/lib/updatePaginatedQuery";
import { useActions, useConst } from "@/core/state/hooks";
import { hasPageArrived } from "@/network/hooks/hasPageArrived";
import type { QuerySignals } from "@/network/hooks/QuerySignals";
import { settled } from "@/network/hooks/settled";
import { reportQueryError, showQueryError } from "@/network/hooks/showQueryError";

interface List {
  nodes: readonly unknown[];
  pageInfo: { hasNextPage: boolean; endCursor: string | null };
}

interface Options<Variables> {
  /** The variable that says how many are wanted. The cache must not tell lists apart by it. */
  sizeVariable: keyof Variables;
  /** What the page after this cursor is asked for with. */
  nextPage: (after: string | null) => Partial<Variables>;
  /** Beside what the end of the list shows. */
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
  { sizeVariable, nextPage, onNextPageError = reportQueryError }: Options<Variables>,
) {
  type Nodes = NonNullable<Data[Name]>["nodes"];
  const state = useConst(() => {
    let known: Data[Name] | undefined;
    // An answer without the list leaves the last one.
    const list = computed(() => {
      const data = query.data.value;
      known = data && (data[name] ?? known);
      return known;
    });
    const none: Nodes = [];
    const nodes = computed((): Nodes => list.value?.nodes ?? none);
    const isAnswered = signal(false);
    // An empty list that the app remembers can be that of the guest whom the user was before.
    const isUnknown = computed(() => !isAnswered.value && nodes.value.length === 0);
    return {
      isFetchingMore: false,
      isAnswered,
      pageInfo: computed(() => list.value?.pageInfo),
      shown: {
        nodes,
        hasNextPage: computed(() => list.value?.pageInfo.hasNextPage ?? false),
        /** There has been an answer, if only an old one. */
        isKnown: query.interactive,
        /** There is nothing to show yet. */
        isLoading: computed(() => isUnknown.value && !query.error.value),
        /** There is nothing to show, and why. */
        hasFailed: computed(() => isUnknown.value && !!query.error.value),
        refreshing: computed(() => query.networkStatus.value === NetworkStatus.refetch),
      },
    };
  });
  useEffect(
    () =>
      query.networkStatus.subscribe((status) => {
        if (status === NetworkStatus.ready) state.isAnswered.value = query.interactive.peek();
        else if (status === NetworkStatus.setVariables) state.isAnswered.value = false;
      }),
    [query, state],
  );
  const { send } = useActions(() => ({
    async fetchMore() {
      if (state.isFetchingMore || !state.pageInfo.peek()?.hasNextPage) return;
      state.isFetchingMore = true;
      // As soon as the page is there: its rows can already want the next one.
      const end = once(() => {
        state.isFetchingMore = false;
      });
      // What is on its way can change where the next page begins.
      await settled(query.networkStatus);
      const pageInfo = state.pageInfo.peek();
      const hasCome = pageInfo?.hasNextPage ? await send.fetchPage(pageInfo.endCursor, end) : undefined;
      end();
      return hasCome;
    },
    async fetchPage(after: string | null, onArrival: () => void) {
      const variables = nextPage(after);
      const merge = updatePaginatedQuery(name);
      const page = query.fetchMore({
        variables,
        updateQuery(shown, next) {
          onArrival();
          return merge(shown, next);
        },
      });
      const hasCome = await hasPageArrived(page, (error) => onNextPageError(error, variables));
      // Or the next answer, with the first page alone, would take the other rows from under the user.
      if (hasCome) query.askWith({ [sizeVariable]: state.shown.nodes.peek().length } as Partial<Variables>);
      return hasCome;
    },
    /** For a user who asks for it: says when that fails. */
    async refresh() {
      await query.refetch().catch(showQueryError);
    },
  }));
  const { fetchMore, refresh } = send;
  return { ...state.shown, fetchMore, refresh };
}
