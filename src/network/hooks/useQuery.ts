import { NetworkStatus, type OperationVariables, type TypedDocumentNode } from "@apollo/client";
import { useQuery as useClientQuery } from "@apollo/client/react";
import { useEffect, useMemo } from "react";
import type { OptionsArgument } from "@/core/lib/optionsArgument";
import { useActions } from "@/core/state/hooks";
import { showQueryError } from "./showQueryError";

export interface ErrorHandlingOptions {
  /** False leaves a failure to the screen. Else the user sees a toast, and what the server said is reported. */
  useDefaultErrorHandling?: boolean;
}

export type QueryHookOptions<Data, Variables extends OperationVariables> = useClientQuery.Options<
  Data,
  Variables
> &
  ErrorHandlingOptions & {
    /** Runs when an answer has come in, not when the cache changes later. */
    onCompleted?: (data: Data) => void;
    onError?: (error: Error) => void;
  };

/** A query of a component. For values that single rows read take `useQuerySignal`. */
export function useQuery<Data, Variables extends OperationVariables = OperationVariables>(
  query: TypedDocumentNode<Data, Variables>,
  ...[options]: OptionsArgument<Variables, QueryHookOptions<NoInfer<Data>, NoInfer<Variables>>>
) {
  const {
    useDefaultErrorHandling = true,
    onCompleted,
    onError,
    ...queryOptions
  } = (options ?? {}) as QueryHookOptions<Data, Variables>;
  const answer = useClientQuery<Data, Variables>(
    query,
    queryOptions as useClientQuery.Options<Data, Variables>,
  );
  const { skip } = queryOptions;
  // The client goes on giving a skipped query the answer of before.
  const result = useMemo(
    () => (skip ? { ...answer, data: undefined, error: undefined } : answer),
    [answer, skip],
  );
  const { data, error, networkStatus, variables } = result;

  const { send } = useActions(() => ({
    completed: () => data !== undefined && onCompleted?.(data as Data),
    failed: (failure: Error) => onError?.(failure),
  }));
  const asked = JSON.stringify(variables);
  // biome-ignore lint/correctness/useExhaustiveDependencies: other variables have an answer of their own, and so has a query no longer skipped.
  useEffect(() => {
    if (networkStatus === NetworkStatus.ready) send.completed();
  }, [networkStatus, asked, skip, send]);
  useEffect(() => {
    if (error) send.failed(error as Error);
  }, [error, send]);
  useEffect(() => {
    if (error && useDefaultErrorHandling) showQueryError(error);
  }, [error, useDefaultErrorHandling]);
  return result;
}
