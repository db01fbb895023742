/*
 * Offers reconnecting and disconnecting for one mailbox, and reports each step to analytics.
 * Disconnecting first opens an alert; the removal starts when the user confirms there, and its
 * result decides the event, the toast and whether the screen is left. busyWith names the action
 * under way and is undefined otherwise.
 */
import { useState } from "react";
import { useQuillet } from "@/analytics/useQuillet";
import { EntityType, InteractionType } from "@/analytics/vocabulary";
import { t } from "@/core/i18n/translator";
import { type ConnectedAccount, emailOf } from "@/features/order-import/mailboxes/connectedAccounts";
import { useRemoveAccount } from "@/features/order-import/mailboxes/useRemoveAccount";
import { useSafeReconnectAccount } from "@/features/order-import/mailboxes/useSafeReconnectAccount";
import { useLeaveScreen } from "@/navigation/useLeaveScreen";
import { useAlert } from "@/shared/components/alert/useAlert";
import { useToast } from "@/shared/components/toast/useToast";
import { getClientTrackingSourceCopy } from "./clientCopy";

const {
  AccountDisconnectTrackingSourceTapped: DisconnectTapped,
  AccountDisconnectTrackingSourceAbortTapped: AbortTapped,
  AccountDisconnectTrackingSourceConfirmTapped: ConfirmTapped,
  AccountReconnectTrackingSourceTapped: ReconnectTapped,
  AccountRemovalFailure,
  AccountRemovalSuccess,
} = InteractionType;

/** What the user can do about a connected mailbox. One thing at a time. */
export function useTrackingSourceActions(account: ConnectedAccount) {
  const { reportEvent } = useQuillet();
  const { showAlert } = useAlert();
  const { showInfo, showError } = useToast();
  const safeReconnectAccount = useSafeReconnectAccount();
  const removeAccount = useRemoveAccount();
  const leave = useLeaveScreen();
  const [busyWith, setBusyWith] = useState<"reconnect" | "disconnect">();

  const report = (interactionType: InteractionType) =>
    reportEvent({
      type: "entity_interaction",
      entityType: EntityType.AccountTrackingSource,
      entityId: account.id,
      interactionType,
      interactionValue: account.__typename,
    });
  // For a GmailAccount this is the translated name under Clients.Gmail; for account types that
  // aren't mailboxes it is undefined.
  const service = getClientTrackingSourceCopy(account.__typename)?.clientName;
  // textOf("Title") reads the key ending in Removal.Title. Every text gets the address and the
  // service, whether it uses them or not.
  const textOf = (name: string) =>
    t(`Account.AccountConnections.Details.TrackingSource.Removal.${name}`, {
      email: emailOf(account),
      service,
    });

  async function remove() {
    report(ConfirmTapped);
    setBusyWith("disconnect");
    // Failure is told by the returned value, which picks both the event and the toast.
    const isRemoved = await removeAccount(account);
    setBusyWith(undefined);
    report(isRemoved ? AccountRemovalSuccess : AccountRemovalFailure);
    // Returns before leave(), so after a failure the mailbox stays on the screen.
    if (!isRemoved) return showError(textOf("ErrorToast"));
    showInfo(textOf("SuccessToast"));
    leave();
  }

  return {
    busyWith,
    async reconnect() {
      report(ReconnectTapped);
      setBusyWith("reconnect");
      // The outcome isn't read here, so no toast or success event follows from this hook.
      await safeReconnectAccount(account);
      setBusyWith(undefined);
    },
    // Removes nothing by itself. Cancelling reports the abort and leaves busyWith alone, as it is
    // set only once remove() runs.
    disconnect() {
      report(DisconnectTapped);
      showAlert({
        title: textOf("Title"),
        message: textOf("Message"),
        messageTextVariant: "caption",
        messageTextColor: "text-tertiary",
        borderRadii: "radius-max",
        cancelText: textOf("Cancel"),
        onCancel: () => report(AbortTapped),
        destructiveText: textOf("Destructive"),
        // The alert doesn't wait for the removal; progress shows through busyWith.
        onDestructive: () => void remove(),
      });
    },
  };
}
