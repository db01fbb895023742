import { useApolloClient } from "@apollo/client/react";
import { useQuillet } from "@/analytics/useQuillet";
import { InteractionType } from "@/analytics/vocabulary";
import { produceEventBusEvent } from "@/core/eventBus";
import { useActions } from "@/core/state/hooks";
import { openAfterLinking, refetchConnectedAccounts } from "@/features/order-import/connect/afterLinking";
import { changeAccounts } from "@/features/order-import/mailboxes/changeAccounts";
import { emailOf, hasLapsed, isSameEmail } from "@/features/order-import/mailboxes/connectedAccounts";
import { graphQLErrorsOf } from "@/network/errors";
import { isGmail } from "@/network/session/accounts";
import { type GoogleUser, googleSignIn } from "@/platform/googleSignIn";
import { LinkGmailAccountDocument, type LinkGmailAccountMutation } from "./linkGmailAccount.generated";

export type AddAccountError =
  | "USER_CANCELED"
  | "GMAIL_AUTHENTICATION_FAILED"
  | "TOVO_SERVER_ERROR"
  | "DUPLICATE_EMAIL_ERROR"
  | "GMAIL_PERMISSIONS_ERROR";

interface LinkResult {
  /** Whose mailbox it is; also told of one that belongs to another user. */
  user?: GoogleUser;
  error?: AddAccountError;
}

export interface AddGmailAccountOptions {
  signIn?: () => Promise<GoogleUser>;
}

const refusals: Record<string, AddAccountError> = {
  "Account already belongs to user": "DUPLICATE_EMAIL_ERROR",
  "Insufficient Scope": "GMAIL_PERMISSIONS_ERROR",
};

/** Only its message tells why the server refuses a mailbox. */
export const errorOfRefusal = ({ message }: { message: string }): AddAccountError =>
  refusals[message] ?? "GMAIL_AUTHENTICATION_FAILED";

/** Why a mailbox could not be connected when something failed on the way. */
export function errorOfFailure(failure: unknown): AddAccountError {
  if (String(failure).includes("user canceled")) return "USER_CANCELED";
  return graphQLErrorsOf(failure).length ? "TOVO_SERVER_ERROR" : "GMAIL_AUTHENTICATION_FAILED";
}

/** Gives what connects a Gmail mailbox and tells how that went. It never fails, and shows nothing. */
export function useAddGmailAccount({ signIn = googleSignIn }: AddGmailAccountOptions = {}) {
  const client = useApolloClient();
  const { reportEvent } = useQuillet();

  function tellOthers(linked: LinkGmailAccountMutation["linkGmailAccount"] | undefined) {
    refetchConnectedAccounts(client);
    if (!linked?.account) return;
    const { id } = linked.account;
    produceEventBusEvent("account_added", { id });
    // The orders come a little later: their list asks for them until then.
    produceEventBusEvent("account_automated_with_gmail", { id });
    openAfterLinking(linked.postLinkPath);
    reportEvent({ type: "interaction", interactionType: InteractionType.AddGoogleAccount });
  }

  async function addGmailAccount(): Promise<LinkResult> {
    const user = await signIn();
    const { serverAuthCode, idToken } = user;
    if (!serverAuthCode || !idToken) return { error: "GMAIL_AUTHENTICATION_FAILED" };

    const linked = await changeAccounts(client, {
      async send() {
        const variables = { input: { authToken: serverAuthCode, idToken } };
        const { data } = await client.mutate({ mutation: LinkGmailAccountDocument, variables });
        return data?.linkGmailAccount;
      },
      find(accounts) {
        const account = accounts.find(
          (each) => isGmail(each) && !hasLapsed(each) && isSameEmail(emailOf(each), user.email),
        );
        return account && { account, postLinkPath: null, userErrors: [] };
      },
      onLate: tellOthers,
    });
    const refusal = linked?.userErrors[0];
    if (refusal) {
      const error = errorOfRefusal(refusal);
      return error === "DUPLICATE_EMAIL_ERROR" ? { user, error } : { error };
    }
    tellOthers(linked);
    return { user };
  }

  return useActions(() => ({
    addGmailAccount: () =>
      addGmailAccount().catch((failure): LinkResult => ({ error: errorOfFailure(failure) })),
  })).send.addGmailAccount;
}
