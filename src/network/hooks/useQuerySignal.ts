import type { ApolloClient, OperationVariables, TypedDocumentNode } from "@apollo/client";
import { useApolloClient } from "@apollo/client/react";
import { useEffect, useLayoutEffect, useMemo } from "react";
import type { OptionsArgument } from "@/core/lib/optionsArgument";
import { QuerySignals, type WatchOptions } from "./QuerySignals";
import { showQueryError } from "./showQueryError";
import type { ErrorHandlingOptions } from "./useQuery";

type QuerySignalOptions<Variables> = ErrorHandlingOptions &
  WatchOptions<Variables> & { client?: ApolloClient } & (Partial<Variables> extends Variables
    ? unknown
    : { variables: Variables });

/**
 * A query whose answer and state are signals: only who reads one renders anew, not the component that asks.
 * `networkStatus` follows every request; `loading` is true for refetches, polls and next pages only with
 * `notifyOnNetworkStatusChange`.
 */
export function useQuerySignal<Data, Variables extends OperationVariables = OperationVariables>(
  query: TypedDocumentNode<Data, Variables>,
  ...[options]: OptionsArgument<Variables, QuerySignalOptions<NoInfer<Variables>>>
) {
  const {
    client: givenClient,
    useDefaultErrorHandling = true,
    ...queryOptions
  }: ErrorHandlingOptions & WatchOptions<Variables> & { client?: ApolloClient } = options ?? {};
  const client = useApolloClient(givenClient);
  // biome-ignore lint/correctness/useExhaustiveDependencies: later options reach the query by `update`.
  const signals = useMemo(() => new QuerySignals(client, query, queryOptions), [client, query]);
  useLayoutEffect(() => signals.update(queryOptions));
  useEffect(() => signals.start(), [signals]);
  useEffect(() => {
    if (!useDefaultErrorHandling) return;
    return signals.error.subscribe((error) => error && showQueryError(error));
  }, [signals, useDefaultErrorHandling]);
  return signals;
}
