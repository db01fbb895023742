/*
 * Binds Apollo's query and mutation hooks to the client that the minis context holds. Both get it
 * from useMinisClient while rendering, so a component without that context throws before a request
 * is made.
 */
import type { OperationVariables, TypedDocumentNode } from "@apollo/client";
import { useMutation, useQuery } from "@apollo/client/react";
import type { OptionsArgument } from "@/core/lib/optionsArgument";
import { MinisMissingApolloContextError } from "./errors";
import { useMinisApolloContext } from "./MinisApolloClientProvider";

/** A query to the minis API. */
export function useMinisQuery<Data, Variables extends OperationVariables>(
  document: TypedDocumentNode<Data, Variables>,
  ...[options]: OptionsArgument<Variables, useQuery.Options<NoInfer<Data>, NoInfer<Variables>>>
) {
  const client = useMinisClient();
  // `client` comes after the caller's options, so a client given among them does not win.
  return useQuery<Data, Variables>(document, { ...options, client } as useQuery.Options<Data, Variables>);
}

export const useMinisMutation = <Data, Variables extends OperationVariables>(
  document: TypedDocumentNode<Data, Variables>,
  options?: useMutation.Options<NoInfer<Data>, NoInfer<Variables>>,
) => useMutation<Data, Variables>(document, { ...options, client: useMinisClient() });

export function useMinisClient() {
  // A context that is absent and one without a client end in the same error.
  const client = useMinisApolloContext()?.minisApolloClient;
  if (!client) throw new MinisMissingApolloContextError();
  return client;
}
