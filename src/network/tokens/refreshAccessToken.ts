import type { ApolloClient } from "@apollo/client";
import { authStorage } from "./authStorage";
import { AccessTokenRefreshError, InvalidRefreshTokenError, UnauthorizedRefreshError } from "./errors";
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
  const refreshToken = await authStorage.get("refreshToken").catch((cause) => {
    throw new AccessTokenRefreshError("The refresh token cannot be read", { cause });
  });
  if (!refreshToken) {
    throw new InvalidRefreshTokenError("Failed to refresh access token: No Refresh token in authStorage");
  }
  const { error, payload } = await askForTokens(client, refreshToken);
  if (!payload && !error) throw new AccessTokenRefreshError("The server answered without tokens");
  // A sign-in may have replaced the pair meanwhile, or a sign-out removed it.
  if ((await authStorage.get("refreshToken")) !== refreshToken) return;
  if (payload) {
    const { accessToken, refreshToken: next, expiresIn } = payload;
    void authStorage.storeAuthTokens(accessToken, next, expiresIn);
    return;
  }
  void authStorage.remove("accessToken");
  void authStorage.remove("refreshToken");
  emitSignOutSignal();
  if (error) error.isSigningOut = true;
  throw error;
}

/** A pair for a client beside the app's own, which keeps its pair: a refresh token serves more than once. */
export async function issueTokens(
  client: ApolloClient,
): Promise<{ accessToken: string; refreshToken: string }> {
  const used = await authStorage.get("refreshToken");
  if (!used) throw new AccessTokenRefreshError("Nobody is signed in");
  const { error, payload } = await askForTokens(client, used);
  if (payload) return { accessToken: payload.accessToken, refreshToken: payload.refreshToken };
  // Refused is then only what a sign-in has replaced meanwhile.
  if ((await authStorage.get("refreshToken")) !== used) return issueTokens(client);
  throw error ?? new AccessTokenRefreshError("The server answered without tokens");
}

/** The expired access token goes along, and can be all that the server refuses. Then it is left out. */
async function askForTokens(client: ApolloClient, refreshToken: string) {
  for (const withoutAccessToken of [false, true]) {
    try {
      const { data } = await client.mutate({
        mutation: RefreshAccessTokenDocument,
        variables: { refreshToken },
        context: { withoutAccessToken },
        fetchPolicy: "no-cache",
      });
      return parseRefreshTokenResult(data?.accessTokenRefresh);
    } catch (error) {
      if (!(error instanceof UnauthorizedRefreshError)) throw error;
    }
  }
  return { payload: undefined, error: new InvalidRefreshTokenError("The server refuses the refresh token") };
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
