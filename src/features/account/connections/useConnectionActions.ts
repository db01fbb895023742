/*
 * Gathers the actions for one connection: revoking, removing, reconnecting and disconnecting on
 * the partner's page. Revoking and removing share takeAway, which tracks progress, shows a toast
 * and leaves the screen on success. Reconnecting is left to useAccountConnection, whose loading
 * state is merged into busyWith.
 */
import { useApolloClient } from "@apollo/client/react";
import { useState } from "react";
import { useQuillet } from "@/analytics/useQuillet";
import { EntityType, InteractionType } from "@/analytics/vocabulary";
import { bugsnag } from "@/core/crash/bugsnag";
import { t } from "@/core/i18n/translator";
import { useLeaveScreen } from "@/navigation/useLeaveScreen";
import { useOpenInAppLink } from "@/shared/components/in-app-link/useOpenInAppLink";
import { useToast } from "@/shared/components/toast/useToast";
import { useDisconnectedClientConnectionRemove, useRevokeConnection } from "./connectionChanges";
import { type EstablishedConnection, refetchConnections } from "./connectionLists";
import { useAccountConnection } from "./useAccountConnection";

/** What the user can do about a connection. One thing at a time. */
export function useConnectionActions(connection: EstablishedConnection) {
  const client = useApolloClient();
  const { reportEvent } = useQuillet();
  const { showInfo, showError } = useToast();
  const openInAppLink = useOpenInAppLink();
  const leave = useLeaveScreen();
  const revokeConnection = useRevokeConnection();
  const removeConnection = useDisconnectedClientConnectionRemove();
  const { openConnectionPopup, connectionLoading } = useAccountConnection(connection.handle);
  const [takingAway, setTakingAway] = useState<"revoke" | "remove">();

  const report = (interactionType: InteractionType) =>
    reportEvent({
      type: "entity_interaction",
      entityType: EntityType.AccountEstablishedConnection,
      entityId: connection.handle,
      interactionType,
    });

  // Relies on act rejecting unless the server has done it, as both functions from
  // connectionChanges do. A failure therefore skips the success toast and leave(), and the user
  // stays where they can try again.
  async function takeAway(kind: "revoke" | "remove", act: (taken: EstablishedConnection) => Promise<void>) {
    setTakingAway(kind);
    try {
      await act(connection);
      showInfo(t("Account.AccountConnections.Details.Gone"));
      leave();
    } catch (error) {
      bugsnag.warn(error);
      showError(t("Toasts.Error.Generic"));
    } finally {
      // Runs after success and failure alike, so busyWith can't stay stuck.
      setTakingAway(undefined);
    }
  }

  return {
    busyWith: connectionLoading ? ("reconnect" as const) : takingAway,
    revoke() {
      report(InteractionType.AccountConnectionDetailsRevokeAccessTapped);
      return takeAway("revoke", revokeConnection);
    },
    /** On the partner's own page. */
    disconnect(disconnectUrl: string) {
      report(InteractionType.AccountConnectionDisconnectExternalTapped);
      // How the visit ended isn't known here, so the lists are asked again instead of showing a
      // toast.
      return openInAppLink(disconnectUrl, () => refetchConnections(client));
    },
    remove: () => takeAway("remove", removeConnection),
    // Passes no callback, so a successful reconnect shows its toast and the screen stays.
    reconnect: () => openConnectionPopup(),
  };
}
