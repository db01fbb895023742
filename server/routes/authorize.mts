// The wallet's sign-in page.
import { grantCode } from "../authorizationCodes.mts";
import type { Routes } from "../routes.mts";
import { signInPage } from "../signInPage.mts";
import { clients } from "../walletSignIn.mts";

const SAMPLE_EMAIL = "maya@mail.example";

const routes: Routes = {
  "GET /authorize": ({ url }) => {
    const email = url.searchParams.get("email_hint") || SAMPLE_EMAIL;
    return signInPage(url, {
      title: "Sign in with your wallet",
      email,
      ways: {
        verified: `Continue as ${email}`,
        unverified: "Continue with an address that is not verified",
        unknown: "I have no account",
        denied: "Refuse",
      },
    });
  },

  "GET /authorize/complete": ({ url }) => {
    const ask = (name: string) => url.searchParams.get(name) ?? "";
    const client = clients().get(ask("client_id"));
    if (!client)
      return new Response("This sign-in is not known here. Start it again in the app.", { status: 400 });
    const email = ask("email");
    const answers: Record<string, Record<string, string>> = {
      unknown: { user_state: "unverified" },
      denied: { error: "access_denied", error_description: "The user refused." },
    };
    const answer = answers[ask("as")] ?? {
      code: grantCode({
        email,
        isVerified: ask("as") === "verified",
        challenge: ask("code_challenge"),
        redirectUri: ask("redirect_uri"),
      }),
    };
    const query = new URLSearchParams({ ...answer, state: ask("state") });
    return new Response(null, { status: 302, headers: { location: `${client.returnTo}?${query}` } });
  },
};
export default routes;
