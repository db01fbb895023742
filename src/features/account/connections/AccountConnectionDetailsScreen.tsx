/*
 * Finds one connection by the route's id in the list of established ones and shows its logos,
 * state, shared data and description. Names and shared data come from fixed texts for some handles
 * and otherwise from what the server sent. The actions come from one hook, whose busyWith ties the
 * buttons together. A connection that has ended keeps its page, but without the shared data and
 * the buttons to end it.
 */
import { ClientConnectionDirection } from "@app/schema";
import { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import { ScrollableLayout } from "@/navigation/chrome/ScrollableLayout";
import { useDataOnError } from "@/network/hooks/useDataOnError";
import { Button } from "@/shared/components/buttons/Button";
import { VStack } from "@/shared/components/layout/Stack";
import { FullscreenSpinner } from "@/shared/components/small-views/FullscreenSpinner";
import { Spacing } from "@/shared/components/theme/sizes";
import { ConnectionDescription } from "./ConnectionDescription";
import { ConnectionMeta } from "./ConnectionMeta";
import { ConnectionsSection } from "./ConnectionsSection";
import { ConnectionVisual } from "./ConnectionVisual";
import { clientNameOf, getClientCopy } from "./clientCopy";
import { type EstablishedConnection, hasEnded, useEstablishedConnections } from "./connectionLists";
import { NothingConnected } from "./NothingConnected";
import { PartnerLogo } from "./PartnerLogo";
import { SharedDataRow } from "./SharedDataRow";
import { sharedDataOf } from "./sharedData";
import { useConnectionActions } from "./useConnectionActions";

/**
 * Short for this screen's texts; the name is the last part of the key.
 */
const textOf = (name: string, params?: object) =>
  t(`Account.AccountConnections.Details.${name}`, { ...params });

interface Props {
  /**
   * The connection's own id, not the handle of its client.
   */
  route: { params: { id: string } };
}

/** What the user shares with a service or a mini, and the ways to end it. */
export function AccountConnectionDetailsScreen({ route: { params } }: Props) {
  const query = useEstablishedConnections();
  // What was just taken away stays until the screen has gone.
  const connection = useDataOnError(
    query.connections.find(({ id }) => id === params.id),
    undefined,
  );
  // Loading lasts while there is neither data nor an error. After that a missing connection leads
  // to NothingConnected, which gets the whole query and so its error too.
  return (
    <ScrollableLayout
      screenName={PageType.AccountSettings}
      headerOptions={{ title: connection ? nameOf(connection) : "" }}
      contentContainerStyle={{ paddingTop: Spacing["space-16"] }}
      loading={!query.data && !query.error}
      LoadingComponent={<FullscreenSpinner />}
    >
      {connection ? <Details connection={connection} /> : <NothingConnected {...query} />}
    </ScrollableLayout>
  );
}

/**
 * An empty name falls through as well, to the name that belongs to the handle.
 */
const nameOf = ({ handle, client }: EstablishedConnection) => client?.name || clientNameOf(handle);

function Details({ connection }: { connection: EstablishedConnection }) {
  // Used here and in ConnectionMeta, which gets remove and reconnect, so one action under way is
  // known to both.
  const { busyWith, revoke, disconnect, remove, reconnect } = useConnectionActions(connection);
  const { handle, direction, disconnectUrl, scopes, client } = connection;
  const clientName = nameOf(connection);
  // Undefined for a handle without texts of its own; the order of the logos and the shared data
  // depend on it.
  const copy = getClientCopy(handle);
  const isOver = hasEnded(connection);
  // Out means that data goes to the client, which picks SharedWithClient as the heading; otherwise
  // it is SharedWithTovo.
  const isExport = direction === ClientConnectionDirection.OUT;
  // With fixed texts there is exactly one row, whatever the scopes are. Without them the rows
  // follow the scopes and may be none, in which case the section is left out below. Titles serve
  // as keys there, so they must differ within one connection.
  const shared = copy ? [{ iconName: copy.scopeLogo, title: copy.scope, details: [] }] : sharedDataOf(scopes);

  // The revoke button spins for its own action alone, while the disconnect button is disabled
  // during any action. The latter needs an address, so it is missing without one.
  return (
    <VStack gap="space-32">
      <ConnectionVisual disconnected={isOver} isTovoFirst={!isExport && !copy}>
        <PartnerLogo handle={handle} logoUrl={client?.logoUrl} />
      </ConnectionVisual>
      <ConnectionMeta
        connection={connection}
        clientName={clientName}
        isBusy={busyWith !== undefined}
        handleDeleteClick={remove}
        handleReconnectClick={reconnect}
      />
      {shared.length > 0 && !isOver && (
        <ConnectionsSection title={textOf(isExport ? "SharedWithClient" : "SharedWithTovo", { clientName })}>
          {shared.map(({ iconName, title, details }) => (
            <SharedDataRow key={title} iconName={iconName} primaryText={title} secondaryText={details} />
          ))}
        </ConnectionsSection>
      )}
      <ConnectionDescription connection={connection} />
      {!isOver && (
        <VStack gap="space-8">
          <Button
            size="l"
            variant="outlined-dangerous"
            text={textOf("RevokeCTA")}
            loading={busyWith === "revoke"}
            onPress={revoke}
          />
          {!!disconnectUrl && (
            <Button
              size="l"
              variant="text"
              text={textOf("DisconnectCTA", { clientName })}
              disabled={busyWith !== undefined}
              onPress={() => disconnect(disconnectUrl)}
            />
          )}
        </VStack>
      )}
    </VStack>
  );
}
