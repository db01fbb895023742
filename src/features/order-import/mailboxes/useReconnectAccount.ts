import { useApolloClient } from "@apollo/client/react";
import { useQuillet } from "@/analytics/useQuillet";
import { InteractionType } from "@/analytics/vocabulary";
import { produceEventBusEvent } from "@/core/eventBus";
import { useActions } from "@/core/state/hooks";
import { refetchConnectedAccounts } from "@/features/order-import/connect/afterLinking";
import {
  type AddAccountError,
  errorOfFailure,
  errorOfRefusal,
} from "@/features/order-import/gmail/useAddGmailAccount";
import { type GoogleUser, googleSignIn } from "@/platform/googleSignIn";
import { ReconnectAccountDocument } from "./accounts.generated";

/** The first: the user picked another account than the one that is to be connected again. */
export type ReconnectAccountError = "NON_AUTOMATABLE_EMAIL" | AddAccountError;

export type ReconnectResult =
  { googleUser: GoogleUser; error?: undefined } | { googleUser?: undefined; error: ReconnectAccountError };

interface Mailbox {
  id: string;
  email: string;
}

/** Gives what lets the server read a Gmail mailbox again, and tells how that went. It never fails, and shows nothing. */
export function useReconnectAccount(signIn: (loginHint: string) => Promise<GoogleUser> = googleSignIn) {
  const client = useApolloClient();
  const { reportEvent } = useQuillet();

  async function reconnect({ id, email }: Mailbox): Promise<ReconnectResult> {
    const googleUser = await signIn(email);
    const { serverAuthCode: authToken, idToken } = googleUser;
    if (!authToken || !idToken) return { error: "GMAIL_AUTHENTICATION_FAILED" };
    if (googleUser.email && googleUser.email.toLowerCase() !== email.toLowerCase()) {
      return { error: "NON_AUTOMATABLE_EMAIL" };
    }
    const { data } = await client.mutate({
      mutation: ReconnectAccountDocument,
      variables: { input: { id, authToken, idToken } },
    });
    const { account, userErrors } = data?.reconnectAccount ?? {};
    if (userErrors?.[0]) return { error: errorOfRefusal(userErrors[0]) };
    // Without the account nothing says that it was done.
    if (!account) return { error: "TOVO_SERVER_ERROR" };
    refetchConnectedAccounts(client);
    produceEventBusEvent("account_reconnected", { id: account.id });
    reportEvent({ type: "interaction", interactionType: InteractionType.ReconnectGoogleAccount });
    return { googleUser };
  }

  return useActions(() => ({
    reconnectAccount: (mailbox: Mailbox) =>
      reconnect(mailbox).catch((failure): ReconnectResult => ({ error: errorOfFailure(failure) })),
  })).send.reconnectAccount;
}
