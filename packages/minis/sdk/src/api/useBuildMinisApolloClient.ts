import { ApolloClient, ApolloLink, InMemoryCache } from "@apollo/client";
import { HttpLink } from "@apollo/client/link/http";
import { possibleTypes } from "@app/minis-schema/possibleTypes";
import { withTimeout } from "es-toolkit/promise";
import { NETWORK_CONSTANTS } from "@/core/endpoints";
import { useActions, useConst } from "@/core/state/hooks";
import { type ApiKeys, createSession, type SessionActions } from "./session";

const { REQUEST_TIMEOUT_MILLIS, TOVO_SERVER } = NETWORK_CONSTANTS;

export interface MinisClientOptions extends SessionActions {
  /** The user's tokens when the mini was opened. */
  initialApiKeys: ApiKeys;
  apiHeaders: Record<string, string>;
  /** Through these each operation passes first. */
  middlewares?: readonly ApolloLink[];
}

/** A mini's own client, with a cache of its own: both live as long as the component that calls this. */
export function useBuildMinisApolloClient(options: MinisClientOptions) {
  const { onRefreshAccessToken, onSignOut } = options;
  const { send } = useActions(() => ({ onRefreshAccessToken, onSignOut }));
  return useConst(() => {
    const fetchAsUser = createSession(options.initialApiKeys, send);
    const httpLink = new HttpLink({
      uri: TOVO_SERVER.MINIS_GRAPHQL,
      headers: options.apiHeaders,
      // As the app's own: who gets no answer is told so.
      fetch: (url, init) => withTimeout(() => fetchAsUser(String(url), init), REQUEST_TIMEOUT_MILLIS),
    });
    const minisApolloClient = new ApolloClient({
      link: ApolloLink.from([...(options.middlewares ?? []), httpLink]),
      cache: new InMemoryCache({ possibleTypes }),
      // Lists would flicker with each page.
      defaultOptions: { watchQuery: { notifyOnNetworkStatusChange: false } },
    });
    return { minisApolloClient, fetchAsUser };
  });
}
