// The wallet's sign-in page.
import type { Routes } from "../routes.mts";
import { clients, grantCode } from "../walletSignIn.mts";

const SAMPLE_EMAIL = "maya@mail.example";

const routes: Routes = {
  "GET /authorize": ({ url }) => {
    const email = url.searchParams.get("email_hint") || SAMPLE_EMAIL;
    const link = (as: string, text: string) => {
      const query = new URLSearchParams(url.searchParams);
      query.set("as", as);
      query.set("email", email);
      return `<a href="/authorize/complete?${escapeHtml(query.toString())}">${escapeHtml(text)}</a>`;
    };
    const links = [
      link("verified", `Continue as ${email}`),
      link("unverified", "Continue with an address that is not verified"),
      link("unknown", "I have no account"),
      link("denied", "Refuse"),
    ];
    return new Response(page(links.join("")), { headers: { "content-type": "text/html; charset=utf-8" } });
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

const escapeHtml = (text: string) => text.replace(/[&<>"']/g, (character) => `&#${character.charCodeAt(0)};`);

const page = (links: string) => `<!doctype html>
<meta name="viewport" content="width=device-width">
<title>Sign in</title>
<style>
body { font: 17px system-ui, sans-serif; margin: 0 auto; max-width: 24rem; padding: 3rem 1.5rem; }
a { background: #f1eff6; border-radius: 14px; color: #221a3a; display: block; margin: 12px 0; padding: 16px; text-align: center; text-decoration: none; }
a:first-of-type { background: #4b2fd6; color: #fff; }
</style>
<h1>Sign in with your wallet</h1>
${links}`;
