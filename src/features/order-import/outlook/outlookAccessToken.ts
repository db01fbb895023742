import { NETWORK_CONSTANTS } from "@/core/endpoints";
import {
  type MicrosoftUser,
  MS_CLIENT_ID,
  MS_REDIRECT_URL,
  MS_SCOPE,
  microsoftSignIn,
} from "@/network/signIn/providers/microsoftSignIn";
import { log } from "@/observability/metrics";
import { getOutlookAddress } from "./outlookMail";
import {
  getOutlookTokenExpiry,
  outlookAccessTokens,
  outlookRefreshTokens,
  storeOutlookTokenExpiry,
} from "./tokenStore";

interface TokenAnswer {
  access_token?: string;
  refresh_token?: string;
  /** Seconds. */
  expires_in?: number;
  error?: string;
  error_description?: string;
}

/** A token that ends sooner is not used any more. */
const MARGIN = 5 * 60 * 1000;

export const WRONG_EMAIL = "Signed in with wrong email";

async function requestTokens(form: Record<string, string>, failure: string): Promise<TokenAnswer> {
  const body = Object.entries(form).map(([name, value]) => `${name}=${encodeURIComponent(value)}`);
  const response = await fetch(NETWORK_CONSTANTS.MICROSOFT_TOKEN, {
    method: "POST",
    headers: { "Content-Type": "application/x-www-form-urlencoded" },
    body: body.join("&"),
  });
  const answer: TokenAnswer = await response.json();
  const { error, error_description } = answer;
  if (error) log(new Error(failure), { error, error_description });
  return answer;
}

const requestAccessToken = ({ code, verifier }: MicrosoftUser) =>
  requestTokens(
    {
      client_id: MS_CLIENT_ID,
      scope: MS_SCOPE,
      code,
      redirect_uri: MS_REDIRECT_URL,
      grant_type: "authorization_code",
      code_verifier: verifier,
    },
    "Microsoft sign in request access token error",
  );

const refreshAccessToken = (refreshToken: string) =>
  requestTokens(
    {
      client_id: MS_CLIENT_ID,
      scope: MS_SCOPE,
      redirect_uri: MS_REDIRECT_URL,
      grant_type: "refresh_token",
      refresh_token: refreshToken,
    },
    "Microsoft sign in refresh token error",
  );

/** Signs the user in to read one mailbox on this phone. Null when they back out. */
export async function signInWithMicrosoftAndGetAccessToken(email: string): Promise<string | null> {
  const authorised = await microsoftSignIn({ loginHint: email, idToken: false });
  if (!authorised) return null;
  if ("error" in authorised) throw new Error("Error getting authorization token");

  const { access_token, refresh_token, expires_in = 0 } = await requestAccessToken(authorised);
  if (!access_token || !refresh_token) throw new Error("No tokens returned");
  if ((await getOutlookAddress(access_token)) !== email) throw new Error(WRONG_EMAIL);

  await outlookAccessTokens.set(email, access_token);
  await outlookRefreshTokens.set(email, refresh_token);
  await storeOutlookTokenExpiry(email, expires_in);
  return access_token;
}

/** What opens the mailbox without asking the user. Null when they have to sign in. */
export async function getOutlookAccessToken(email: string): Promise<string | null> {
  const expiry = await getOutlookTokenExpiry(email);
  if (!expiry) return null;
  if (Date.now() < expiry.getTime() - MARGIN) return (await outlookAccessTokens.get(email)) ?? null;
  const refreshToken = await outlookRefreshTokens.get(email);
  if (!refreshToken) return null;

  const { access_token, refresh_token, expires_in = 0 } = await refreshAccessToken(refreshToken);
  await outlookAccessTokens.set(email, access_token);
  // An answer may leave out a refresh token that goes on being good.
  await outlookRefreshTokens.set(email, refresh_token ?? (access_token ? refreshToken : ""));
  void storeOutlookTokenExpiry(email, expires_in);
  return access_token ?? null;
}
