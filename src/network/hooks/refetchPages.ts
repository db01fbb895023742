import type { ApolloClient, DocumentNode, TypedDocumentNode } from "@apollo/client";
import get from "es-toolkit/compat/get";
import { prefetch } from "./prefetch";

/**
 * Asks anew for a list that may have grown page by page, and keeps its length: the answer of the first page alone
 * would take the other rows from under the user. `variables` are those of the first page, `path` leads to the list,
 * such as "user.orders". Never rejects.
 */
export async function refetchPages<Data, Variables extends { first: number }>(
  client: ApolloClient,
  query: TypedDocumentNode<Data, Variables>,
  variables: NoInfer<Variables>,
  path: string,
) {
  const firstPage = { query: query as DocumentNode, variables };
  // Only the list itself matters: another query may have brought it, without all that this one asks for.
  const cached = client.cache.readQuery({ ...firstPage, returnPartialData: true });
  const shown: readonly unknown[] = get(cached, `${path}.nodes`) ?? [];
  if (shown.length <= variables.first)
    return prefetch(client, query, variables, { label: path, force: true });
  const whole = { ...variables, first: shown.length };
  const answer = await client
    .query({ query: firstPage.query, variables: whole, fetchPolicy: "no-cache" })
    // The list stays as it is; whoever changed it has said what failed.
    .catch(() => undefined);
  if (answer?.data) client.cache.writeQuery({ ...firstPage, data: answer.data });
}
