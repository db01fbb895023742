import type { ApolloClient } from "@apollo/client";
import { useApolloClient } from "@apollo/client/react";
import { useCallback } from "react";
import { produceEventBusEvent } from "@/core/eventBus";
import { sharedSlot } from "@/core/state/sharedState";
import { CurrentUserDocument } from "@/network/session/currentUser.generated";
import { persistUserAuthStatus } from "@/network/session/syncedAuthStatus";
import type { SignInTokensFragment } from "@/network/signIn/signIn.generated";
import { authStorage } from "@/network/tokens/authStorage";
import { BriskoSignInError } from "./BriskoSignInError";
import { getTovoPayAuthToken } from "./getTovoPayAuthToken";
import {
  SignInWithWebSessionCompleteDocument,
  SignInWithWebSessionInitiateDocument,
} from "./providers.generated";

const buyerTokenOrderId = sharedSlot("buyerTokenOrderId", undefined);

/**
 * Signs in with the account of the wallet, on its web page. Gives the user, or the address of one who is not
 * verified; null when they close the page.
 */
export function useTovoPaySignIn() {
  const client = useApolloClient();

  const signIn = useCallback(
    async ({ emailHint }: { emailHint?: string }) => {
      const initiated = await client.mutate({ mutation: SignInWithWebSessionInitiateDocument });
      const { authorizeUrl, clientId, scope } = initiated.data?.signInWithWebSessionInitiate ?? {};
      if (!authorizeUrl || !clientId || !scope) {
        throw payError("No response from SignInWithWebSessionInitiate");
      }

      const buyerOrderId = buyerTokenOrderId.peek();
      const result = await getTovoPayAuthToken({ authorizeUrl, clientId, scope, emailHint, buyerOrderId });
      if (!result) {
        reportEnd("cancelled");
        return null;
      }
      if ("error" in result) {
        reportEnd("error");
        throw payError(result.error);
      }
      if ("userState" in result) {
        reportEnd(result.email ? "email_hint" : "no_session");
        return result;
      }
      reportEnd();

      const { data } = await client.mutate({
        mutation: SignInWithWebSessionCompleteDocument,
        variables: { code: result.code, codeVerifier: result.verifier, redirectUri: result.redirectUri },
      });
      const completed = data?.signInWithWebSessionComplete;
      const [refusal] = completed?.userErrors ?? [];
      if (refusal) throw new BriskoSignInError(refusal.message);
      if (!completed) throw payError("no data returned from signInWithWebSessionComplete");

      const payload = completed.webAuthPayload;
      if (payload?.__typename === "WebAuthUnverified") {
        return { userState: "unverified", email: payload.email ?? undefined };
      }
      if (payload?.__typename !== "WebAuthVerified") return;
      const { currentUser, accounts } = await identify(client, payload.authTokens);
      persistUserAuthStatus(accounts);
      return { user: { ...currentUser, accounts } };
    },
    [client],
  );
  return { signIn };
}

/** Whose tokens these are. They are kept only with an answer: else the app would go on as the guest whom it knows. */
async function identify(
  client: ApolloClient,
  { accessToken, refreshToken, expiresIn }: SignInTokensFragment,
) {
  const former = await Promise.all([authStorage.get("accessToken"), authStorage.get("refreshToken")]).catch(
    () => [],
  );
  await authStorage.storeAuthTokens(accessToken, refreshToken, expiresIn);
  try {
    const { data } = await client.query({ query: CurrentUserDocument, fetchPolicy: "network-only" });
    if (!data?.currentUser) throw payError("Error getting current user");
    return { currentUser: data.currentUser, accounts: data.accounts };
  } catch (error) {
    if (former[0] && former[1]) await authStorage.storeAuthTokens(former[0], former[1]);
    throw error;
  }
}

const payError = (message: string) => new BriskoSignInError(`Pay sign in error: ${message}`);

type ExitReason = "cancelled" | "error" | "email_hint" | "no_session";

const reportEnd = (exitReason?: ExitReason) =>
  produceEventBusEvent("analytics_event", {
    type: "web_auth_session_completed",
    validSession: !exitReason,
    exitReason,
  });
