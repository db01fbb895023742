/*
 * Runs a query and folds two kinds of trouble into one `error`: a request that failed, and an
 * answer that `faultOf` objects to. The first render path reads both from the query's state. `ask`
 * and `refetch` put later requests through the same two steps, but reject instead of filling in
 * the result.
 */
import type { OperationVariables, TypedDocumentNode } from "@apollo/client";
import type { useQuery } from "@apollo/client/react";
import { useMemo } from "react";
import type { OptionsArgument } from "@/core/lib/optionsArgument";
import { useActions } from "@/core/state/hooks";
import { formatError } from "./errors";
import { type CheckOptions, faultOf } from "./faultOf";
import { useMinisQuery } from "./useMinisQuery";

/** A query whose failures and useless answers are errors that minis can show. */
export function useCheckedQuery<Data, Variables extends OperationVariables>(
  document: TypedDocumentNode<Data, Variables>,
  options: useQuery.Options<NoInfer<Data>, NoInfer<Variables>>,
  check: CheckOptions<NoInfer<Data>>,
) {
  // Goes into the errors that formatError makes here, so that they name the hook the mini called.
  const { hook } = check;
  const query = useMinisQuery<Data, Variables>(
    document,
    ...([options] as OptionsArgument<Variables, typeof options>),
  );
  // The client goes on giving a skipped query the answer of before.
  const { data, error: failure } = options.skip ? { data: undefined, error: undefined } : query;
  const { loading } = query;

  const { send } = useActions(() => ({
    faultOf: (answer: Data) => faultOf(answer, check),
    /** Asks for more, or anew. Rejects with what a mini can show. */
    async ask(callback: string, request: () => Promise<{ data?: unknown }>) {
      // Throwing inside the catch swaps the raw rejection for the formatted one, and skips the
      // check below.
      const answer = await request().catch((error) => {
        throw formatError({ hook, callback }, error);
      });
      // An answer without data has nothing to judge, so `ask` then resolves.
      const fault = answer.data ? send.faultOf(answer.data as Data) : null;
      if (fault) throw fault;
    },
    // Resolves to nothing: the new answer reaches the caller through `query`.
    refetch: (): Promise<void> => send.ask("refetch", () => query.refetch()),
  }));

  const error = useMemo(() => formatError({ hook }, failure), [hook, failure]);
  // Relies on formatError giving something falsy when there is no failure; otherwise no answer
  // would be judged.
  const fault = useMemo(
    () => (data && !loading && !error ? send.faultOf(data as Data) : null),
    [data, loading, error, send],
  );
  return {
    query,
    ask: send.ask,
    result: {
      data: (data ?? null) as Data | null,
      loading,
      error: fault ?? error,
      refetch: send.refetch,
    },
  };
}
