import { type ApolloClient, ApolloLink } from "@apollo/client";
import { defer, from, type Observable, switchMap } from "rxjs";
import { authorization } from "./authorization";
import { refreshAccessToken } from "./refreshAccessToken";

/** Sends an operation once more, through the whole chain, with tokens that the server accepts. */
export function retryOperationAfterTokenRefresh(
  { query, variables, extensions, getContext }: ApolloLink.Operation,
  client: ApolloClient,
): Observable<ApolloLink.Result> {
  const { response: _refusal, tokenRetries = 0, ...context } = getContext();
  const request = {
    query,
    variables,
    extensions,
    context: { ...context, tokenRetries: tokenRetries + 1 },
  };

  async function getNewToken() {
    const current = await authorization();
    // Another operation's refresh can have ended before the server refused this one.
    if (current && context.headers?.Authorization !== current) return;
    await refreshAccessToken(client);
  }
  return defer(() => from(getNewToken())).pipe(
    switchMap(() => ApolloLink.execute(client.link, request, { client })),
  );
}
