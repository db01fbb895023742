import { PageType } from "@/core/currentPage/pageType";
import { NETWORK_CONSTANTS } from "@/core/endpoints";
import { produceEventBusEvent } from "@/core/eventBus";
import { parseQuery, queryText } from "@/core/url";
import { log } from "@/observability/metrics";
import { authBrowser, returnAddress } from "@/platform/authBrowser";
import { createPkceVerifierChallenge } from "@/platform/authBrowser/pkce";
import { platform, platformVersion } from "@/platform/device";
import { randomUUID } from "@/platform/random";
import { withQuery } from "./withQuery";

/** Every request that exchanges the code names it again. */
export const MS_REDIRECT_URL = returnAddress("auth/outlook/");
export const MS_CLIENT_ID =
  process.env.EXPO_PUBLIC_MICROSOFT_CLIENT_ID ?? "00000000-0000-0000-0000-000000000000";
export const MS_SCOPE = "openid offline_access profile User.Read Mail.Read";

export interface MicrosoftUser {
  code: string;
  /** Absent unless it was asked for. */
  idToken?: string;
  verifier: string;
}

interface Options {
  /** The address that the user is expected to pick. */
  loginHint?: string;
  /** Whether to ask who the user is, beside leave to read their mail. */
  idToken?: boolean;
}

/** Lets the user pick a Microsoft account and allow the app to read its mail. Null when they back out. */
export async function microsoftSignIn({
  loginHint,
  idToken = true,
}: Options = {}): Promise<MicrosoftUser | { error: string } | null> {
  const { verifier, challenge } = await createPkceVerifierChallenge();
  const state = randomUUID();
  authBrowser.close();
  const url = withQuery(NETWORK_CONSTANTS.MICROSOFT_SIGN_IN, {
    client_id: MS_CLIENT_ID,
    scope: MS_SCOPE,
    redirect_uri: MS_REDIRECT_URL,
    response_type: idToken ? "code id_token" : "code",
    code_challenge: challenge,
    code_challenge_method: "S256",
    state,
    nonce: randomUUID(),
    prompt: "select_account",
    login_hint: loginHint,
  });
  const returned = await authBrowser.open(url, MS_REDIRECT_URL);
  if (!returned) return null;

  // With an id token the answer stands behind "#", else behind "?".
  const answer = parseQuery(returned.replace(/^[^?#]*[?#]/, ""));
  const error = queryText(answer, "error");
  if (error === "access_denied") {
    produceEventBusEvent("analytics_event", {
      type: "interaction",
      interactionType: "outlook_sign_in_user_denied_access",
      pageType: PageType.Others,
    });
    return null;
  }
  const device = { platform, platformVersion };
  if (error) log(new Error(`Microsoft sign in openAuth error: ${error}`), device);

  const returnedState = queryText(answer, "state");
  if (returnedState !== state) {
    log(new Error("Microsoft sign in openAuth error: State did not match"), {
      ...device,
      expectedState: state,
      returnedState,
    });
    return { error: "State did not match" };
  }
  const code = queryText(answer, "code");
  return code ? { code, idToken: queryText(answer, "id_token"), verifier } : { error: "No code returned" };
}
