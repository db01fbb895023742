import { NetworkStatus, type ObservableQuery, type OperationVariables } from "@apollo/client";
import { pageInfoAt, updatePaginatedQuery } from "@/core/lib/updatePaginatedQuery";
import { hasPageArrived } from "./hasPageArrived";
import type { QuerySignals } from "./QuerySignals";
import { reportQueryError } from "./showQueryError";

/** What the page is asked with, beside the list's own variables. */
type Variables<All> = (after: string) => Partial<All>;

interface Options {
  /** See `updatePaginatedQuery`. */
  shown?: () => object;
  /** Default: the end of the list shows it. */
  onError?: (error: unknown) => void;
}

/**
 * Appends the next page of the list that stands at the dotted path. Gives whether it has come, `undefined` if there is
 * none or the query is busy. Of `useQuery` it takes the `observable`.
 */
export async function fetchNextPage<Data, All extends OperationVariables>(
  query: QuerySignals<Data, All> | ObservableQuery<Data, All>,
  path: string,
  variables: Variables<NoInfer<All>>,
  { shown, onError = reportQueryError }: Options = {},
) {
  // Not as it was last drawn: a second call in the same frame must see that the first one has asked.
  const { data, networkStatus } = query.getCurrentResult();
  const { hasNextPage, endCursor } = pageInfoAt(data, path) ?? {};
  if (!hasNextPage || !endCursor || networkStatus < NetworkStatus.ready) return undefined;
  const page = { variables: variables(endCursor), updateQuery: updatePaginatedQuery(path, { shown }) };
  return hasPageArrived((query as QuerySignals<Data, All>).fetchMore(page), onError);
}
