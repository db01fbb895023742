import type { ApolloClient } from "@apollo/client";
import { useApolloClient } from "@apollo/client/react";
import { ClientConnectionDirection } from "@app/schema";
import { useCallback } from "react";
import { withIntentionalDelay } from "@/core/lib/withIntentionalDelay";
import { type LastTry, makeChange } from "@/network/changes/makeChange";
import { type EstablishedConnection, refetchConnections } from "./connectionLists";
import {
  DisconnectedClientConnectionRemoveDocument,
  EstablishedClientConnectionsDocument,
  ExportConnectionDestroyDocument,
  ImportConnectionDestroyDocument,
} from "./connections.generated";

type Payload = { userErrors: readonly { message: string }[] } | null | undefined;

/** So long the user sees that access is being taken away, in milliseconds. */
const REVOKE_DURATION = 2000;

const lastEnding: LastTry<Payload> = {};

/** Rejects unless the server has done it. */
async function takeAway(client: ApolloClient, id: string, send: () => Promise<Payload>, delay = 0) {
  const change = () =>
    makeChange(client, {
      send,
      question: { query: EstablishedClientConnectionsDocument, variables: {} },
      find: ({ establishedClientConnections: left }): Payload =>
        left.some((connection) => connection.id === id) ? undefined : { userErrors: [] },
      // Of a connection that is gone already the server would know nothing.
      once: { wish: id, last: lastEnding },
    });
  const payload = await withIntentionalDelay(change, { delay })();
  // Without a payload nothing says that it was done.
  if (!payload || payload.userErrors.length) {
    throw new Error(payload?.userErrors[0]?.message || "The connection was not taken away");
  }
  client.cache.updateQuery(
    { query: EstablishedClientConnectionsDocument },
    (known) =>
      known && {
        establishedClientConnections: known.establishedClientConnections.filter((other) => other.id !== id),
      },
  );
  refetchConnections(client);
}

/** Gives what ends the other side's access to the user's data. It rejects unless the server has done it. */
export function useRevokeConnection() {
  const client = useApolloClient();
  return useCallback(
    ({ id, direction }: EstablishedConnection) => {
      const variables = { id };
      const send = async () =>
        direction === ClientConnectionDirection.OUT
          ? (await client.mutate({ mutation: ExportConnectionDestroyDocument, variables })).data
              ?.exportConnectionDestroy
          : (await client.mutate({ mutation: ImportConnectionDestroyDocument, variables })).data
              ?.importConnectionDestroy;
      return takeAway(client, id, send, REVOKE_DURATION);
    },
    [client],
  );
}

/** The same for a connection that the partner has ended already. */
export function useDisconnectedClientConnectionRemove() {
  const client = useApolloClient();
  return useCallback(
    ({ id }: EstablishedConnection) =>
      takeAway(client, id, async () => {
        const { data } = await client.mutate({
          mutation: DisconnectedClientConnectionRemoveDocument,
          variables: { connection_id: id },
        });
        return data?.disconnectedClientConnectionRemove;
      }),
    [client],
  );
}
