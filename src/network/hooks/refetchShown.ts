import type { ApolloClient } from "@apollo/client";
import { askOnceConnected } from "./askUntilAnswered";

/**
 * Asks anew for what screens show at the moment, by the operations' names and whatever their variables. Nobody
 * waits for it: a screen draws again when its answer comes, and keeps what it shows when none does. Without a network
 * that is until there is one.
 */
export function refetchShown(client: ApolloClient, ...operations: string[]) {
  const ask = () => refetchAndWait(client, ...operations);
  ask().catch(() => askOnceConnected(ask));
}

/** The same for a user who waits for it. Rejects when an answer doesn't come. */
export const refetchAndWait = (client: ApolloClient, ...operations: string[]): Promise<unknown> =>
  client.refetchQueries({
    include: "active",
    onQueryUpdated: ({ queryName }) => queryName !== undefined && operations.includes(queryName),
  });
