import type { ApolloClient } from "@apollo/client";
import { ClientType } from "@app/schema";
import { refetchShown } from "@/network/hooks/refetchShown";
import { useDataOnError } from "@/network/hooks/useDataOnError";
import { useQuery } from "@/network/hooks/useQuery";
import {
  AvailableClientConnectionsDocument,
  type AvailableClientConnectionsQuery,
  EstablishedClientConnectionsDocument,
  type EstablishedConnectionFragment,
} from "./connections.generated";

export type EstablishedConnection = EstablishedConnectionFragment;
export type AvailableConnection = AvailableClientConnectionsQuery["availableClientConnections"][number];

export const isMini = ({ client }: EstablishedConnection) => client?.type === ClientType.MINIS_MINI;

/** On the partner's side. A mini has none of its own. */
export const hasEnded = (connection: EstablishedConnection) =>
  !!connection.disconnected && !isMini(connection);

/** What the user can still connect: the last list that came without an error, or none. */
export function useAvailableConnections() {
  const query = useQuery(AvailableClientConnectionsDocument, { fetchPolicy: "cache-and-network" });
  const data = useDataOnError(query.data, query.error);
  return { ...query, data, connections: data?.availableClientConnections ?? [] };
}

/** The services and minis that the user shares data with, in the same way. */
export function useEstablishedConnections() {
  const query = useQuery(EstablishedClientConnectionsDocument, { fetchPolicy: "cache-and-network" });
  const data = useDataOnError(query.data, query.error);
  return { ...query, data, connections: data?.establishedClientConnections ?? [] };
}

/** For what may have changed on a partner's page. */
export const refetchConnections = (client: ApolloClient) =>
  refetchShown(client, "AvailableClientConnections", "EstablishedClientConnections");
