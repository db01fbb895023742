import type { ApolloClient } from "@apollo/client";
import { useApolloClient } from "@apollo/client/react";
import { bugsnag } from "@/core/crash/bugsnag";
import { PageType } from "@/core/currentPage/pageType";
import { produceEventBusEvent } from "@/core/eventBus";
import { persistUserAuthStatus } from "@/network/session/syncedAuthStatus";
import { authStorage } from "@/network/tokens/authStorage";
import { EmailConfirmationError, type EmailConfirmationErrorReason } from "./EmailConfirmationError";
import { SignInWithEmailCompleteDocument } from "./signIn.generated";
import { useAttempt } from "./useAttempt";

/** Signs the user in with the token of the mailed link. Registering them is up to the caller. */
export function useCompleteEmailSignIn() {
  const client = useApolloClient();
  const { loading, error, attempt } = useAttempt<string, SignedIn, EmailConfirmationError>((secret) =>
    complete(client, secret).catch((cause) => {
      const failure =
        cause instanceof EmailConfirmationError
          ? cause
          : new EmailConfirmationError("SERVER_ERROR", String(cause), { cause });
      report(failure);
      throw failure;
    }),
  );
  return { loading, error, verify: attempt };
}

interface SignedIn {
  userId: string;
  tovoAccountUuid: string | null;
  email: string | null;
}

async function complete(client: ApolloClient, verificationSecret: string): Promise<SignedIn> {
  if (!verificationSecret) {
    throw new EmailConfirmationError("NO_SIGNUP_SECRET_PROVIDED", "No secret provided");
  }
  const verificationToken = await authStorage.get("basicAccountSignupToken");
  if (!verificationToken) {
    throw new EmailConfirmationError("NO_SIGNUP_TOKEN_FOUND", "No Basic Authentication token found");
  }
  const { data } = await client.mutate({
    mutation: SignInWithEmailCompleteDocument,
    variables: { input: { verificationToken, verificationSecret } },
  });
  const { userErrors = [], authPayload, user } = data?.signInWithEmailComplete ?? {};
  if (userErrors[0]) throw new EmailConfirmationError("USER_ERROR", userErrors[0].message);
  if (!authPayload) throw incomplete("NO_AUTH_PAYLOAD", "payload");
  if (!user) throw incomplete("NO_USER_RETURNED", "user");

  await authStorage.remove("basicAccountSignupToken");
  await authStorage.storeAuthTokens(authPayload.accessToken, authPayload.refreshToken, authPayload.expiresIn);
  persistUserAuthStatus(user.accounts);
  return { userId: user.id, tovoAccountUuid: user.tovoAccountUuid, email: user.email };
}

const incomplete = (reason: EmailConfirmationErrorReason, missing: string) =>
  new EmailConfirmationError(reason, `email confirmation completed successfully, but no ${missing} returned`);

function report(error: EmailConfirmationError) {
  if (!error.isLinkUseless) {
    bugsnag.warn(error);
    return;
  }
  produceEventBusEvent("analytics_event", {
    type: "interaction",
    interactionType: "email_confirmation_failed",
    pageType: PageType.Others,
    interactionValue: JSON.stringify(error),
  });
}
