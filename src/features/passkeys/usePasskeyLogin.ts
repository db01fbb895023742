import type { ApolloClient } from "@apollo/client";
import { useApolloClient } from "@apollo/client/react";
import { bugsnag } from "@/core/crash/bugsnag";
import type { PageType } from "@/core/currentPage/pageType";
import { useActions } from "@/core/state/hooks";
import { persistUserAuthStatus } from "@/network/session/syncedAuthStatus";
import { useRegisterUser } from "@/network/session/useRegisterUser";
import { authStorage } from "@/network/tokens/authStorage";
import { credentialManager } from "@/platform/passkeys";
import { PasskeyError, PasskeyErrorCode } from "@/platform/passkeys/errors";
import type { GetWishes } from "@/platform/passkeys/types";
import { accepted } from "./accepted";
import { WebauthnLoginCompleteDocument, WebauthnLoginInitiateDocument } from "./passkeys.generated";
import { reportFailure } from "./reportFailure";
import { checkSupport } from "./support";

interface PasskeyLogin extends GetWishes {
  pageType: PageType;
}

interface Outcome {
  userVerified: boolean;
  /** Why not. */
  reason?: PasskeyErrorCode;
}

/** `loginWithPasskey` never fails; its answer tells whether the user is signed in. */
export function usePasskeyLogin() {
  const client = useApolloClient();
  const registerUser = useRegisterUser();
  return useActions(() => ({
    checkSupport,

    async loginWithPasskey({ pageType, ...wishes }: PasskeyLogin): Promise<Outcome> {
      try {
        const { id, tovoAccountUuid, email } = await signIn(client, wishes);
        // Signed in, whatever comes of the rest.
        await registerUser({ userId: id, tovoAccountUuid, email }).catch(bugsnag.warn);
        return { userVerified: true };
      } catch (error) {
        reportFailure(error, pageType);
        return { userVerified: false, reason: error instanceof PasskeyError ? error.code : undefined };
      }
    },
  })).send;
}

async function signIn(client: ApolloClient, wishes: GetWishes) {
  const initiated = await client.mutate({ mutation: WebauthnLoginInitiateDocument });
  const { options } = accepted(initiated.data?.webauthnLoginInitiate, "Error initiating a passkey sign-in");
  const credential = await credentialManager?.get(options, wishes);
  const { data } = await client.mutate({
    mutation: WebauthnLoginCompleteDocument,
    variables: { credential },
  });
  const { authPayload, user } = accepted(data?.webauthnLoginComplete, "Error signing in with a passkey");
  if (!authPayload || !user) {
    throw new PasskeyError({ code: PasskeyErrorCode.InvalidResponse, message: "Nobody was signed in" });
  }
  await authStorage.storeAuthTokens(authPayload.accessToken, authPayload.refreshToken, authPayload.expiresIn);
  persistUserAuthStatus(user.accounts);
  return user;
}
