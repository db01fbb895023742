import type { OperationVariables, TypedDocumentNode } from "@apollo/client";
import { useApolloClient } from "@apollo/client/react";
import { useCallback, useEffect, useMemo, useState } from "react";
import { type Polled, pollQuery } from "./pollQuery";

interface Options<Data, Variables extends OperationVariables, Field extends keyof Data> {
  query: TypedDocumentNode<Data, Variables>;
  variables: NoInfer<Variables>;
  pollableField: Field;
  skip: boolean;
  maxTries?: number;
  pace?: number;
}

/** `pollQuery` for as long as the component stands. Keeps its last answer until the next one has come. */
export function usePollableQuery<Data, Variables extends OperationVariables, Field extends keyof Data>({
  query,
  variables,
  pollableField,
  skip,
  maxTries,
  pace,
}: Options<Data, Variables, Field>) {
  const client = useApolloClient();
  const [state, setState] = useState<{ data?: Polled<Data[Field]>; error?: unknown }>({});
  const [attempt, setAttempt] = useState(0);
  const text = JSON.stringify(variables);
  // biome-ignore lint/correctness/useExhaustiveDependencies: equal variables made anew ask for the same.
  const asked = useMemo(() => variables, [text]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each attempt asks anew.
  useEffect(() => {
    if (skip) return;
    const controller = new AbortController();
    const { signal } = controller;
    pollQuery({ client, query, variables: asked, pollableField, signal, maxTries, pace }).then(
      (data) => !signal.aborted && setState({ data }),
      (error) => !signal.aborted && setState((before) => ({ ...before, error })),
    );
    return () => controller.abort();
  }, [client, query, asked, pollableField, skip, maxTries, pace, attempt]);

  const retry = useCallback(() => {
    setState({});
    setAttempt((last) => last + 1);
  }, []);
  return { ...state, retry };
}
