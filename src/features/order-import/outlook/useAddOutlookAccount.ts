import { useApolloClient } from "@apollo/client/react";
import { useQuillet } from "@/analytics/useQuillet";
import { InteractionType } from "@/analytics/vocabulary";
import { produceEventBusEvent } from "@/core/eventBus";
import { t } from "@/core/i18n/translator";
import { useActions } from "@/core/state/hooks";
import { openAfterLinking, refetchConnectedAccounts } from "@/features/order-import/connect/afterLinking";
import { changeAccounts } from "@/features/order-import/mailboxes/changeAccounts";
import {
  type ConnectedAccount,
  emailOf,
  hasLapsed,
  isSameEmail,
} from "@/features/order-import/mailboxes/connectedAccounts";
import { isOutlook } from "@/network/session/accounts";
import { useAuthentication } from "@/network/session/authentication";
import { MS_REDIRECT_URL, microsoftSignIn } from "@/network/signIn/providers/microsoftSignIn";
import { useToast } from "@/shared/components/toast/useToast";
import { LinkOutlookAccountDocument } from "./linkOutlookAccount.generated";

interface Options {
  /** The address of a mailbox that was connected before. The user may still pick another. */
  reconnectedEmail?: string;
  showsSuccess?: boolean;
}

/** Gives what connects an Outlook mailbox and tells the user how that went. */
export function useAddOutlookAccount() {
  const client = useApolloClient();
  const { reportEvent } = useQuillet();
  const { accounts } = useAuthentication();
  const { showInfo, showErrorWithNetworkCheck } = useToast();

  /** Answers whether the mailbox is the one that was connected before. */
  function tellOthers(account: ConnectedAccount, reconnectedEmail: string | undefined) {
    refetchConnectedAccounts(client);
    const { id } = account;
    const isReconnected = isSameEmail(emailOf(account), reconnectedEmail);
    const { AddOutlookAccount, ReconnectOutlookAccount } = InteractionType;
    reportEvent({
      type: "interaction",
      interactionType: isReconnected ? ReconnectOutlookAccount : AddOutlookAccount,
    });
    produceEventBusEvent(isReconnected ? "account_reconnected" : "account_added", { id });
    // The orders come a little later, also those that came while the mailbox could not be read.
    produceEventBusEvent("outlook_account_added", { id });
    return isReconnected;
  }

  async function link({ reconnectedEmail, showsSuccess = true }: Options) {
    const authorised = await microsoftSignIn({ idToken: false, loginHint: reconnectedEmail });
    if (!authorised) return "canceled";
    if ("error" in authorised) throw new Error(authorised.error);

    const known = accounts
      .peek()
      ?.filter(isOutlook)
      .map(({ id }) => id);
    const linked = await changeAccounts(client, {
      async send() {
        const variables = {
          authorizationCode: authorised.code,
          codeChallengeVerifier: authorised.verifier,
          redirectUri: MS_REDIRECT_URL,
        };
        const { data } = await client.mutate({ mutation: LinkOutlookAccountDocument, variables });
        return data?.linkOutlookAccount;
      },
      find(now) {
        const account = now.find(
          (each) =>
            isOutlook(each) &&
            !hasLapsed(each) &&
            (isSameEmail(emailOf(each), reconnectedEmail) || known?.includes(each.id) === false),
        );
        return account && { account, postLinkPath: null, userErrors: [] };
      },
      onLate: (late) => late?.account && tellOthers(late.account, reconnectedEmail),
    });
    if (!linked?.account || linked.userErrors.length) throw new Error("The mailbox was not connected");

    const isReconnected = tellOthers(linked.account, reconnectedEmail);
    if (showsSuccess) showInfo(t(isReconnected ? "Toasts.AccountReconnected" : "Toasts.AccountAdded"));
    openAfterLinking(linked.postLinkPath);
    return "success";
  }

  return useActions(() => ({
    addOutlookAccount: (options: Options = {}): Promise<"canceled" | "error" | "success"> =>
      link(options).catch(() => {
        showErrorWithNetworkCheck();
        return "error";
      }),
  })).send.addOutlookAccount;
}
