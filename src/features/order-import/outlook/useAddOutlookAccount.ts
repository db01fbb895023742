import { useApolloClient } from "@apollo/client/react";
import { useQuillet } from "@/analytics/useQuillet";
import { InteractionType } from "@/analytics/vocabulary";
import { produceEventBusEvent } from "@/core/eventBus";
import { t } from "@/core/i18n/translator";
import { useActions } from "@/core/state/hooks";
import { openAfterLinking, refetchConnectedAccounts } from "@/features/order-import/connect/afterLinking";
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
  const { showInfo, showErrorWithNetworkCheck } = useToast();

  async function link({ reconnectedEmail, showsSuccess = true }: Options) {
    const authorised = await microsoftSignIn({ idToken: false, loginHint: reconnectedEmail });
    if (!authorised) return "canceled";
    if ("error" in authorised) throw new Error(authorised.error);

    const { data } = await client.mutate({
      mutation: LinkOutlookAccountDocument,
      variables: {
        authorizationCode: authorised.code,
        codeChallengeVerifier: authorised.verifier,
        redirectUri: MS_REDIRECT_URL,
      },
    });
    const { account, postLinkPath, userErrors } = data?.linkOutlookAccount ?? {};
    if (userErrors?.length || !account) throw new Error("The mailbox was not connected");

    refetchConnectedAccounts(client);
    const email = "email" in account ? account.email : undefined;
    const isReconnecting = !!email && email.toLowerCase() === reconnectedEmail?.toLowerCase();
    if (showsSuccess) showInfo(t(isReconnecting ? "Toasts.AccountReconnected" : "Toasts.AccountAdded"));
    const { AddOutlookAccount, ReconnectOutlookAccount } = InteractionType;
    reportEvent({
      type: "interaction",
      interactionType: isReconnecting ? ReconnectOutlookAccount : AddOutlookAccount,
    });
    if (isReconnecting) {
      produceEventBusEvent("account_reconnected", { id: account.id });
      return "success";
    }
    produceEventBusEvent("account_added", { id: account.id });
    produceEventBusEvent("outlook_account_added", { id: account.id });
    openAfterLinking(postLinkPath);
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
