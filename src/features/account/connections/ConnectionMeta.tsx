import { t } from "@/core/i18n/translator";
import { VStack } from "@/shared/components/layout/Stack";
import { ConnectionDisconnected } from "./ConnectionDisconnected";
import { type EstablishedConnection, hasEnded, isMini } from "./connectionLists";
import { DataRow } from "./DataRow";
import { dateOf } from "./dateOf";

interface Props {
  connection: EstablishedConnection;
  clientName: string;
  isBusy: boolean;
  handleDeleteClick: () => void;
  handleReconnectClick: () => void;
}

const textOf = (name: string) => t(`Account.AccountConnections.Details.${name}`);

/** Since when, and for how long. */
export function ConnectionMeta({ connection, clientName, ...actions }: Props) {
  const since = dateOf(connection.createdAt);
  if (isMini(connection)) {
    return (
      <VStack gap="space-12">
        <DataRow label={textOf("MiniApp")} value={clientName} />
        <DataRow label={textOf("AccessSince")} value={since} />
      </VStack>
    );
  }
  return (
    <VStack gap="space-12">
      <DataRow label={textOf("Service")} value={clientName} />
      <DataRow label={textOf("ConnectedOnDate")} value={since} />
      {hasEnded(connection) ? (
        <ConnectionDisconnected disconnectedAt={connection.disconnectedAt} {...actions} />
      ) : (
        <DataRow label={textOf("Expiry")} value={textOf("ExpiryNotSet")} />
      )}
    </VStack>
  );
}
