import type { ApolloClient, DocumentNode, TypedDocumentNode } from "@apollo/client";
import get from "es-toolkit/compat/get";
import { askOnceConnected } from "./askUntilAnswered";

/**
 * Asks anew for a list that may have grown page by page, and keeps its length: the answer of the first page alone
 * would take the other rows from under the user. `variables` are those of the first page, `path` leads to the list,
 * such as "user.orders". Never rejects: the list stays as it is, without a network until there is one.
 */
export async function refetchPages<Data, Variables extends { first: number }>(
  client: ApolloClient,
  query: TypedDocumentNode<Data, Variables>,
  variables: NoInfer<Variables>,
  path: string,
) {
  const firstPage = { query: query as DocumentNode, variables };
  async function ask() {
    // Only the list itself matters: another query may have brought it, without all that this one asks for.
    const cached = client.cache.readQuery({ ...firstPage, returnPartialData: true });
    const shown: readonly unknown[] = get(cached, `${path}.nodes`) ?? [];
    if (shown.length <= variables.first) {
      await client.query({ ...firstPage, fetchPolicy: "network-only" });
      return;
    }
    const whole = { ...variables, first: shown.length };
    const { data } = await client.query({ ...firstPage, variables: whole, fetchPolicy: "no-cache" });
    if (data) client.cache.writeQuery({ ...firstPage, data });
  }
  try {
    await ask();
  } catch {
    // Whoever changed the list has said what failed.
    void askOnceConnected(ask);
  }
}
