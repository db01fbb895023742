import { bugsnag } from "@/core/crash/bugsnag";
import { t } from "@/core/i18n/translator";
import { useActions } from "@/core/state/hooks";
import { useShowAccountError } from "@/features/order-import/gmail/useShowAccountError";
import { useAddOutlookAccount } from "@/features/order-import/outlook/useAddOutlookAccount";
import { isOutlook } from "@/network/session/accounts";
import { useAlert } from "@/shared/components/alert/useAlert";
import { useToast } from "@/shared/components/toast/useToast";
import { type ConnectedAccount, emailOf } from "./connectedAccounts";
import { getNonAutomatableEmailAlert } from "./getNonAutomatableEmailAlert";
import { useReconnectAccount } from "./useReconnectAccount";

/** Gives what connects a lapsed mailbox again, Gmail or Outlook, and tells the user how that went. */
export function useSafeReconnectAccount() {
  const reconnectAccount = useReconnectAccount();
  const addOutlookAccount = useAddOutlookAccount();
  const showAccountError = useShowAccountError();
  const { showAlert } = useAlert();
  const { showInfo } = useToast();

  return useActions(() => ({
    async safeReconnectAccount(account: ConnectedAccount): Promise<boolean> {
      const email = emailOf(account);
      if (isOutlook(account)) return (await addOutlookAccount({ reconnectedEmail: email })) === "success";

      const { error } = await reconnectAccount({ id: account.id, email });
      if (!error) showInfo(t("Toasts.AccountReconnected"));
      else if (error === "NON_AUTOMATABLE_EMAIL") showAlert(getNonAutomatableEmailAlert(email));
      else showAccountError(error, email);
      if (error === "TOVO_SERVER_ERROR") reportFailure(account);
      return !error;
    },
  })).send.safeReconnectAccount;
}

/** Without the address. */
function reportFailure(account: ConnectedAccount) {
  const { __typename, id, primary } = account;
  const { authenticated = null, connectedAt = null } = account.__typename === "GmailAccount" ? account : {};
  bugsnag.error(new Error("The server didn't reconnect a mailbox"), (crash) =>
    crash.addMetadata("account", { __typename, id, primary, authenticated, connectedAt }),
  );
}
