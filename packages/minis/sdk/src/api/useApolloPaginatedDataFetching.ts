import type { OperationVariables, TypedDocumentNode } from "@apollo/client";
import type { useQuery } from "@apollo/client/react";
import { useMemo, useRef } from "react";
import { pageInfoAt, updatePaginatedQuery } from "@/core/lib/updatePaginatedQuery";
import { useActions } from "@/core/state/hooks";
import type { CheckOptions } from "./faultOf";
import { useCheckedQuery } from "./useCheckedQuery";

interface Options<Data> extends CheckOptions<Data> {
  /** Where the list stands in the answer, such as "reze.productsByIds.0.media". */
  paginationPath: string;
}

/** What the SDK's hooks for lists of the minis API stand on. */
export function useApolloPaginatedDataFetching<Data, Variables extends OperationVariables>(
  document: TypedDocumentNode<Data, Variables>,
  options: useQuery.Options<NoInfer<Data>, NoInfer<Variables>>,
  { paginationPath, ...check }: Options<NoInfer<Data>>,
) {
  const { query, ask, result } = useCheckedQuery(document, options, check);
  const running = useRef<{ page: string; done: Promise<void> }>(undefined);

  const { send } = useActions(() => ({
    /** Lists ask several times at their end: whoever asks for the same page shares it. */
    async fetchMore(): Promise<void> {
      const { client, observable } = query;
      const { variables } = observable;
      // What was drawn last can be older than the page that came just now.
      const current = client.readQuery({ query: document, variables }) ?? result.data;
      const { hasNextPage, endCursor } = pageInfoAt(current, paginationPath) ?? {};
      if (options.skip || !hasNextPage || !endCursor) return;
      const page = JSON.stringify([variables, endCursor]);
      if (running.current?.page !== page) {
        const done = send.fetchPage(endCursor).finally(() => {
          if (running.current?.done === done) running.current = undefined;
        });
        running.current = { page, done };
      }
      return running.current.done;
    },
    fetchPage: (after: string) =>
      ask("fetchMore", () =>
        query.fetchMore({
          variables: { after } as unknown as Partial<Variables>,
          updateQuery: updatePaginatedQuery(paginationPath, { shown: () => query.observable.variables }),
        }),
      ),
  }));

  const { data, loading, error, refetch } = result;
  const { fetchMore } = send;
  const hasNextPage = pageInfoAt(data, paginationPath)?.hasNextPage ?? false;
  return useMemo(
    () => ({ data, loading, error, refetch, hasNextPage, fetchMore }),
    [data, loading, error, refetch, hasNextPage, fetchMore],
  );
}
