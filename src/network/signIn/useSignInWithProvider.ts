import { useApolloClient } from "@apollo/client/react";
import { useCallback } from "react";
import { bugsnag } from "@/core/crash/bugsnag";
import type { PageType } from "@/core/currentPage/pageType";
import { produceEventBusEvent } from "@/core/eventBus";
import { t } from "@/core/i18n/translator";
import { useRegisterUser } from "@/network/session/useRegisterUser";
import { connection } from "@/platform/connection";
import { googleSignIn } from "@/platform/googleSignIn";
import { cacheIdentity } from "./providers/acceptSignIn";
import { BriskoSignInError } from "./providers/BriskoSignInError";
import { useGoogleSignIn } from "./providers/useGoogleSignIn";
import { useMicrosoftSignIn } from "./providers/useMicrosoftSignIn";
import { useTovoPaySignIn } from "./providers/useTovoPaySignIn";
import type { SignedInUserFragment } from "./signIn.generated";

interface Request {
  /** "tovo-pay" is the wallet. */
  provider: "google" | "microsoft" | "tovo-pay";
  pageType: PageType;
  /** Tells the open screens at once, before the server is asked again. */
  updateCache?: boolean;
  emailHint?: string;
}

interface SignInResult {
  /** Who is signed in now. */
  user?: SignedInUserFragment;
  /** What the wallet says instead: "unverified", perhaps with the address that it knows. */
  userState?: string;
  email?: string;
}

/**
 * Signs the user in with an account that they have elsewhere. Gives nothing when they back out, or when it fails:
 * then they have been told.
 */
export function useSignInWithProvider() {
  const client = useApolloClient();
  const registerUser = useRegisterUser();
  const { signIn: signInWithGoogle } = useGoogleSignIn();
  const { signIn: signInWithMicrosoft } = useMicrosoftSignIn();
  const { signIn: signInWithTovoPay } = useTovoPaySignIn();

  return useCallback(
    async ({ provider, pageType, updateCache, emailHint }: Request): Promise<SignInResult | null> => {
      const signIn = async (): Promise<SignInResult | null | undefined> => {
        if (provider === "tovo-pay") return signInWithTovoPay({ emailHint });
        if (provider === "microsoft") return { user: (await signInWithMicrosoft()) ?? undefined };
        const { serverAuthCode, idToken } = await googleSignIn(emailHint);
        if (!serverAuthCode || !idToken)
          throw new BriskoSignInError("Google sign in error: No code returned");
        return { user: await signInWithGoogle({ authToken: serverAuthCode, idToken }) };
      };

      try {
        const result = await signIn();
        if (!result?.user) return result?.userState ? result : null;

        const { id, tovoAccountUuid, email } = result.user;
        if (updateCache) cacheIdentity(client.cache, result.user);
        // The user is signed in even when this fails; the next start makes up for it.
        await registerUser({ userId: id, tovoAccountUuid, email }).catch(bugsnag.warn);
        if (provider !== "tovo-pay") {
          produceEventBusEvent("analytics_event", {
            type: "interaction",
            interactionType: provider === "google" ? "add_google_account" : "add_outlook_account",
            pageType,
          });
        }
        return result;
      } catch (error) {
        if (!String(error).includes("user canceled")) {
          bugsnag.warn(error);
          showFailure();
        }
        return null;
      }
    },
    [client, registerUser, signInWithGoogle, signInWithMicrosoft, signInWithTovoPay],
  );
}

function showFailure() {
  const text = connection.peek().isConnected
    ? t("Toasts.Error.Generic")
    : t("Toasts.Error.GenericNetworkConnection");
  produceEventBusEvent("global_error", { text });
}
