import { useApolloClient } from "@apollo/client/react";
import { useCallback } from "react";
import { acceptSignIn } from "./acceptSignIn";
import { BriskoSignInError } from "./BriskoSignInError";
import { type MicrosoftUser, MS_REDIRECT_URL, microsoftSignIn } from "./microsoftSignIn";
import { SignInWithMicrosoftDocument } from "./providers.generated";

export function useMicrosoftSignIn() {
  const client = useApolloClient();
  /** Gives null when the user backs out. */
  const signIn = useCallback(
    async ({ microsoftUser }: { microsoftUser?: MicrosoftUser } = {}) => {
      const authorised = microsoftUser ?? (await microsoftSignIn());
      if (!authorised) return null;
      if ("error" in authorised) throw new BriskoSignInError(`Microsoft sign in error: ${authorised.error}`);
      const { code, idToken, verifier } = authorised;
      if (!code || !idToken) return;

      const { data, error } = await client.mutate({
        mutation: SignInWithMicrosoftDocument,
        variables: {
          input: {
            authToken: code,
            idToken,
            redirectUri: MS_REDIRECT_URL,
            codeChallengeVerifier: verifier,
          },
        },
        // What came along with an error may hold the tokens.
        errorPolicy: "all",
      });
      if (!data && error) throw error;
      return acceptSignIn("Microsoft", data?.signInWithMicrosoft);
    },
    [client],
  );
  return { signIn };
}
