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
import { ReconnectAccountDocument, type ReconnectAccountMutation } from "./accounts.generated";
import { changeAccounts } from "./changeAccounts";
import { hasLapsed, isSameEmail } from "./connectedAccounts";

/** The first: the user picked another account than the one that is to be connected again. */
export type ReconnectAccountError = "NON_AUTOMATABLE_EMAIL" | AddAccountError;

type ReconnectResult =
  { googleUser: GoogleUser; error?: undefined } | { googleUser?: undefined; error: ReconnectAccountError };

interface Mailbox {
  id: string;
  email: string;
}

/** Gives what lets the server read a Gmail mailbox again, and tells how that went. It never fails, and shows nothing. */
export function useReconnectAccount(signIn: (loginHint: string) => Promise<GoogleUser> = googleSignIn) {
  const client = useApolloClient();
  const { reportEvent } = useQuillet();

  function tellOthers(answer: ReconnectAccountMutation["reconnectAccount"] | undefined) {
    if (!answer?.account) return;
    refetchConnectedAccounts(client);
    const { id } = answer.account;
    produceEventBusEvent("account_reconnected", { id });
    // What was ordered while the mailbox could not be read comes a little later.
    produceEventBusEvent("account_automated_with_gmail", { id });
    reportEvent({ type: "interaction", interactionType: InteractionType.ReconnectGoogleAccount });
  }

  async function reconnect({ id, email }: Mailbox): Promise<ReconnectResult> {
    const googleUser = await signIn(email);
    const { serverAuthCode: authToken, idToken } = googleUser;
    if (!authToken || !idToken) return { error: "GMAIL_AUTHENTICATION_FAILED" };
    if (googleUser.email && !isSameEmail(googleUser.email, email)) {
      return { error: "NON_AUTOMATABLE_EMAIL" };
    }
    const answer = await changeAccounts(client, {
      async send() {
        const variables = { input: { id, authToken, idToken } };
        const { data } = await client.mutate({ mutation: ReconnectAccountDocument, variables });
        return data?.reconnectAccount;
      },
      find(accounts) {
        const account = accounts.find((each) => each.id === id && !hasLapsed(each));
        return account && { account, userErrors: [] };
      },
      onLate: tellOthers,
    });
    const refusal = answer?.userErrors[0];
    if (refusal) return { error: errorOfRefusal(refusal) };
    // Without the account nothing says that it was done.
    if (!answer?.account) return { error: "TOVO_SERVER_ERROR" };
    tellOthers(answer);
    return { googleUser };
  }

  return useActions(() => ({
    reconnectAccount: (mailbox: Mailbox) =>
      reconnect(mailbox).catch((failure): ReconnectResult => ({ error: errorOfFailure(failure) })),
  })).send.reconnectAccount;
}
