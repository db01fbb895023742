import { UserOnboardingEntryPointEnum } from "@app/schema";
import { bugsnag } from "@/core/crash/bugsnag";
import { currentLanguageTag } from "@/core/i18n/translator";
import { getPersistedOnboardingEntryPoint } from "@/core/onboardingState";
import { getPersistedState } from "@/core/storage/persistedState";
import { parseUrl, queryText } from "@/core/url";
import { InMemoryUpdateGlobals } from "@/observability/globals";
import { authBrowser, returnAddress } from "@/platform/authBrowser";
import { createPkceVerifierChallenge } from "@/platform/authBrowser/pkce";
import { randomUUID } from "@/platform/random";
import { withQuery } from "./withQuery";

export const TOVO_PAY_IN_APP_BROWSER_REDIRECT = returnAddress("auth/pay-web");

interface Request {
  clientId: string;
  scope: string;
  authorizeUrl: string;
  emailHint?: string;
  /** Of the order that brought the user here. */
  buyerOrderId?: string;
}

type BrowserResult =
  | { error: string; errorMessage?: string }
  /** The wallet knows no verified user, perhaps an address. */
  | { userState: string; email?: string }
  | { code: string; verifier: string; redirectUri: string };

/** Shows the wallet's own sign-in page. Nothing when the user closes it, or when it cannot be shown. */
export async function getTovoPayAuthToken(request: Request): Promise<BrowserResult | undefined> {
  try {
    return await askWallet(request);
  } catch (error) {
    bugsnag.warn(error);
  }
}

async function askWallet({
  clientId,
  scope,
  authorizeUrl,
  emailHint,
  buyerOrderId,
}: Request): Promise<BrowserResult | undefined> {
  const redirectUri = `${authorizeUrl}/complete`;
  authBrowser.close();
  const [{ verifier, challenge }, onboardingSession, entryPoint] = await Promise.all([
    createPkceVerifierChallenge(),
    getPersistedState<string>("onboardingSessionUuid"),
    getPersistedOnboardingEntryPoint(),
  ]);
  // The session's id joins the wallet's events with the app's.
  const state = InMemoryUpdateGlobals.Instance.values.tokens.session ?? randomUUID();
  const url = withQuery(authorizeUrl, {
    response_type: "code",
    redirect_type: "top_frame",
    client_id: clientId,
    scope,
    redirect_uri: redirectUri,
    code_challenge: challenge,
    code_challenge_method: "S256",
    state,
    locale: currentLanguageTag || undefined,
    onboarding_session_uuid: onboardingSession || undefined,
    email_hint: emailHint || undefined,
    osp_flow: String(Boolean(buyerOrderId)),
    entry_point: entryPoint ?? UserOnboardingEntryPointEnum.APP_BOOT,
  });
  if (!(await authBrowser.isAvailable())) return { error: "InAppBrowser is not available" };

  const returned = await authBrowser.open(url, TOVO_PAY_IN_APP_BROWSER_REDIRECT);
  if (!returned) return;
  const { query } = parseUrl(returned);
  const answer = (name: string) => queryText(query, name) || undefined;
  const [code, userState, error] = [answer("code"), answer("user_state"), answer("error")];
  if (!Object.keys(query).length) return { error: "No return reponse" };
  // Whatever link opens the app meanwhile comes back here as well.
  const isFromWallet = answer("state") === state;
  // The wallet may leave the state out here. Then nobody knows whose address it is.
  if (userState && !code && (isFromWallet || !answer("state"))) {
    return { userState, email: isFromWallet ? answer("email") : undefined };
  }
  if (!isFromWallet) return { error: "State did not match" };
  if (error) return { error, errorMessage: answer("error_description") ?? answer("error_message") };
  return code ? { code, verifier, redirectUri } : { error: "No code in response" };
}
