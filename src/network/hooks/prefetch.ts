import type { ApolloClient, OperationVariables, TypedDocumentNode } from "@apollo/client";
import { bugsnag, Warning } from "@/core/crash/bugsnag";

interface Options {
  /** Names the query in the report of a failure. */
  label: string;
  /** Asks the server also when the answer is cached. */
  force?: boolean;
}

/**
 * Loads a query's answer into the cache ahead of the screen that shows it. Never rejects: a screen without the
 * cached answer asks for itself.
 */
export async function prefetch<Data, Variables extends OperationVariables>(
  client: ApolloClient,
  query: TypedDocumentNode<Data, Variables>,
  variables: NoInfer<Variables> | undefined,
  { label, force = false }: Options,
) {
  try {
    await client.query<unknown, OperationVariables>({
      query,
      variables,
      fetchPolicy: force ? "network-only" : "cache-first",
    });
  } catch (cause) {
    bugsnag.warn(new Warning(`The prefetch of ${label} failed`, { cause }));
  }
}
