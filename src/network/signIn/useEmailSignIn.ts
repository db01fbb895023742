import { useApolloClient } from "@apollo/client/react";
import { authStorage } from "@/network/tokens/authStorage";
import { SignInWithEmailInitiateDocument } from "./signIn.generated";
import { useAttempt } from "./useAttempt";

/** Has a sign-in link mailed to the user. Only the newest mail's link works. */
export function useEmailSignIn() {
  const client = useApolloClient();
  const { loading, error, attempt } = useAttempt(async (email: string) => {
    const { data } = await client.mutate({
      mutation: SignInWithEmailInitiateDocument,
      variables: { email },
    });
    const { completionToken, userErrors = [] } = data?.signInWithEmailInitiate ?? {};
    // Callers know some of the server's messages by their text.
    if (userErrors[0]) throw new Error(userErrors[0].message);
    if (!completionToken) {
      throw new Error("SignInWithEmailInitiate returned successfully but without completion token.");
    }
    await authStorage.set("basicAccountSignupToken", completionToken);
  });
  return { loading, error, signIn: attempt };
}
