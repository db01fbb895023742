import type { ApolloClient } from "@apollo/client";
import { safeFireAndForget } from "@/core/crash/bugsnag";
import { authStorage } from "./authStorage";
import { AccessTokenRefreshError, InvalidRefreshTokenError } from "./errors";
import { RefreshAccessTokenDocument, type RefreshAccessTokenMutation } from "./refreshAccessToken.generated";
import { emitSignOutSignal } from "./signOutSignal";

/** The one refresh that everybody waits for. */
let running: Promise<void> | undefined;

/** Renews the stored tokens. Whoever asks while a refresh runs shares it. */
export function refreshAccessToken(client: ApolloClient): Promise<void> {
  running ??= refresh(client).finally(() => {
    running = undefined;
  });
  return running;
}

async function refresh(client: ApolloClient) {
  const refreshToken = await authStorage.get("refreshToken");
  if (!refreshToken) {
    throw new InvalidRefreshTokenError("Failed to refresh access token: No Refresh token in authStorage");
  }
  const { data } = await client.mutate({
    mutation: RefreshAccessTokenDocument,
    variables: { refreshToken },
    fetchPolicy: "no-cache",
  });
  const { error, payload } = parseRefreshTokenResult(data?.accessTokenRefresh);
  if (!payload && !error) throw new AccessTokenRefreshError("The server answered without tokens");
  // A sign-in may have replaced the pair meanwhile, or a sign-out removed it.
  if ((await authStorage.get("refreshToken")) !== refreshToken) return;
  if (payload) {
    const { accessToken, refreshToken: next, expiresIn } = payload;
    safeFireAndForget(() => authStorage.storeAuthTokens(accessToken, next, expiresIn));
    return;
  }
  safeFireAndForget(() => authStorage.remove("accessToken"));
  safeFireAndForget(() => authStorage.remove("refreshToken"));
  emitSignOutSignal();
  throw error;
}

/** The token is all that the mutation is given, so whatever the server has against it ends the session. */
export function parseRefreshTokenResult(
  result: RefreshAccessTokenMutation["accessTokenRefresh"] | undefined,
) {
  const payload = result?.authPayload ?? undefined;
  const [refusal] = result?.userErrors ?? [];
  return payload || !refusal
    ? { payload, error: undefined }
    : { payload: undefined, error: new InvalidRefreshTokenError(refusal.message) };
}
