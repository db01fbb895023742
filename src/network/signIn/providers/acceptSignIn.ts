import type { ApolloCache } from "@apollo/client";
import { persistUserAuthStatus } from "@/network/session/syncedAuthStatus";
import type { SignedInUserFragment } from "@/network/signIn/signIn.generated";
import { authStorage } from "@/network/tokens/authStorage";
import { BriskoSignInError } from "./BriskoSignInError";
import { SignedInIdentityDocument, type SignInWithGoogleMutation } from "./providers.generated";

type Answer = SignInWithGoogleMutation["signInWithGoogle"];

/** Keeps the tokens that the server gave for a provider's account, and gives the user. */
export async function acceptSignIn(provider: "Google" | "Microsoft", answer: Answer | undefined) {
  const [refusal] = answer?.userErrors ?? [];
  if (refusal) throw new BriskoSignInError(refusal.message);
  if (!answer) throw missing(provider, `signInWith${provider}`);

  if (answer.authPayload) {
    const { accessToken, refreshToken, expiresIn } = answer.authPayload;
    await authStorage.storeAuthTokens(accessToken, refreshToken, expiresIn);
  }
  if (!answer.user) throw missing(provider, "user");
  persistUserAuthStatus(answer.user.accounts);
  return answer.user;
}

const missing = (provider: string, part: string) =>
  new BriskoSignInError(`Unknown error occurred while signing in with ${provider} (${part} not in response)`);

/** Tells every screen at once who has signed in. Their name follows from the server. */
export function cacheIdentity(cache: ApolloCache, { accounts, ...currentUser }: SignedInUserFragment) {
  cache.writeQuery({ query: SignedInIdentityDocument, data: { currentUser, accounts } });
}
