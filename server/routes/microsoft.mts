// Microsoft's sign-in page. The code is not checked; the id token tells who signed in.
import type { Routes } from "../routes.mts";
import { signInPage } from "../signInPage.mts";

const AUTHORIZE = "/common/oauth2/v2.0/authorize";
const SAMPLE_EMAIL = "maya.lindqvist@outlook.example";

const routes: Routes = {
  [`GET ${AUTHORIZE}`]: ({ url }) => {
    const email = url.searchParams.get("login_hint") || SAMPLE_EMAIL;
    return signInPage(url, {
      title: "Sign in with Microsoft",
      email,
      ways: { user: `Continue as ${email}`, nobody: "Cancel" },
    });
  },

  [`GET ${AUTHORIZE}/complete`]: ({ url }) => {
    const ask = (name: string) => url.searchParams.get(name) ?? "";
    const answer = new URLSearchParams({ state: ask("state") });
    if (ask("as") === "user") {
      answer.set("code", "sample");
      if (ask("response_type").includes("id_token")) answer.set("id_token", idToken(ask("email")));
    } else {
      answer.set("error", "access_denied");
    }
    return new Response(null, { status: 302, headers: { location: `${ask("redirect_uri")}#${answer}` } });
  },
};
export default routes;

const idToken = (email: string) => `e30.${Buffer.from(JSON.stringify({ email })).toString("base64url")}.`;
