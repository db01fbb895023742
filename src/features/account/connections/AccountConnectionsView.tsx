import { t } from "@/core/i18n/translator";
import {
  type ConnectedAccount,
  emailOf,
  hasLapsed,
} from "@/features/order-import/mailboxes/connectedAccounts";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { VStack } from "@/shared/components/layout/Stack";
import { AvailableConnectionRow } from "./AvailableConnectionRow";
import { ClientLogo } from "./ClientLogo";
import { ConnectionRow, type Tilt, tiltOf } from "./ConnectionRow";
import { ConnectionsSection } from "./ConnectionsSection";
import { clientNameOf, getClientTrackingSourceCopy, type MailboxKind } from "./clientCopy";
import { type AvailableConnection, type EstablishedConnection, hasEnded } from "./connectionLists";
import { PartnerLogo } from "./PartnerLogo";

interface Props {
  availableAccounts: readonly MailboxKind[];
  establishedAccounts: readonly ConnectedAccount[];
  availableConnections: readonly AvailableConnection[];
  establishedConnections: readonly EstablishedConnection[];
  /** Gets a kind of mailbox, or a partner's handle. */
  onConnect: (handle: string) => void;
}

const textOf = (name: string) => t(`AccountV2.Settings.ConnectionsView.${name}`);

/** What is connected with the user's account, and what else could be. */
export function AccountConnectionsView({
  availableAccounts,
  establishedAccounts,
  availableConnections,
  establishedConnections,
  onConnect,
}: Props) {
  const mailboxCount = establishedAccounts.length;
  return (
    <VStack gap="space-32">
      {mailboxCount + establishedConnections.length > 0 && (
        <ConnectionsSection title={textOf("YourAccounts")}>
          {establishedAccounts.map((account, index) => (
            <EstablishedAccountRow key={account.id} account={account} tilt={tiltOf(index)} />
          ))}
          {establishedConnections.map((connection, index) => (
            <EstablishedConnectionRow
              key={connection.id}
              connection={connection}
              tilt={tiltOf(mailboxCount + index)}
            />
          ))}
        </ConnectionsSection>
      )}
      <ConnectionsSection title={textOf("NewConnection")}>
        {availableAccounts.map((kind, index) => (
          <AvailableAccountRow
            key={kind}
            accountType={kind}
            tilt={tiltOf(index)}
            onSelect={() => onConnect(kind)}
          />
        ))}
        {availableConnections.map((connection, index) => (
          <AvailableConnectionRow
            key={connection.handle}
            connection={connection}
            tilt={tiltOf(availableAccounts.length + index)}
            onSelect={onConnect}
          />
        ))}
      </ConnectionsSection>
    </VStack>
  );
}

function EstablishedAccountRow({ account, tilt }: { account: ConnectedAccount; tilt: Tilt }) {
  const navigation = useTovoNavigation();
  const isLapsed = hasLapsed(account);
  const clientName = getClientTrackingSourceCopy(account.__typename)?.clientName ?? "";
  return (
    <ConnectionRow
      logo={<ClientLogo clientName={clientName} />}
      tilt={tilt}
      title={emailOf(account)}
      description={isLapsed ? textOf("Lapsed") : clientName}
      descriptionColor={isLapsed ? "text-critical" : undefined}
      onPress={() => navigation.navigate("Account.Mailbox", { accountId: account.id })}
    />
  );
}

function EstablishedConnectionRow({ connection, tilt }: { connection: EstablishedConnection; tilt: Tilt }) {
  const navigation = useTovoNavigation();
  const { id, handle, client } = connection;
  const isOver = hasEnded(connection);
  return (
    <ConnectionRow
      logo={<PartnerLogo handle={handle} logoUrl={client?.logoUrl} />}
      tilt={tilt}
      title={client?.name || clientNameOf(handle)}
      description={isOver ? textOf("Disconnected") : client?.descriptionShort}
      descriptionColor={isOver ? "text-critical" : undefined}
      onPress={() => navigation.navigate("Account.Connection", { id })}
    />
  );
}

interface AvailableAccountRowProps {
  accountType: MailboxKind;
  tilt: Tilt;
  onSelect: () => void;
}

function AvailableAccountRow({ accountType, tilt, onSelect }: AvailableAccountRowProps) {
  const copy = getClientTrackingSourceCopy(accountType);
  return (
    <ConnectionRow
      logo={<ClientLogo clientName={copy?.clientName} />}
      tilt={tilt}
      title={copy?.clientName ?? ""}
      description={copy?.description}
      isNew
      onPress={onSelect}
    />
  );
}
