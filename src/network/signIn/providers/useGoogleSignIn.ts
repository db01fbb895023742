import { useApolloClient } from "@apollo/client/react";
import { useCallback } from "react";
import { acceptSignIn, cacheIdentity } from "./acceptSignIn";
import { SignInWithGoogleDocument } from "./providers.generated";

export function useGoogleSignIn() {
  const client = useApolloClient();
  const signIn = useCallback(
    async (input: { authToken: string; idToken: string }) => {
      const { data, error } = await client.mutate({
        mutation: SignInWithGoogleDocument,
        variables: { input },
        // What came along with an error may hold the tokens.
        errorPolicy: "all",
        update: (cache, { data }) => {
          const user = data?.signInWithGoogle?.user;
          if (user?.accounts) cacheIdentity(cache, user);
        },
      });
      if (!data && error) throw error;
      return acceptSignIn("Google", data?.signInWithGoogle);
    },
    [client],
  );
  return { signIn };
}
