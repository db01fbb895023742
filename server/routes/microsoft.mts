// Microsoft's sign-in page, and its mail interface.
import { randomUUID } from "node:crypto";
import { grantCode, redeemCode } from "../authorizationCodes.mts";
import { mailTokens } from "../mailboxes.mts";
import type { Call, Routes } from "../routes.mts";
import { findMails, type Mail, mails, rawMail } from "../samples/mails.mts";
import { signInPage } from "../signInPage.mts";

const AUTHORIZE = "/common/oauth2/v2.0/authorize";
const MESSAGES = "/v1.0/me/messages";
const SAMPLE_EMAIL = "maya.lindqvist@outlook.example";
const PAGE = 20;

const routes: Routes = {
  [`GET ${AUTHORIZE}`]: ({ url }) => {
    const email = url.searchParams.get("login_hint") || SAMPLE_EMAIL;
    return signInPage(url, {
      title: "Sign in with Microsoft",
      email,
      ways: { user: `Continue as ${email}`, other: "Use another account", nobody: "Cancel" },
    });
  },

  [`GET ${AUTHORIZE}/complete`]: ({ url }) => {
    const ask = (name: string) => url.searchParams.get(name) ?? "";
    const answer = new URLSearchParams({ state: ask("state") });
    const hasIdToken = ask("response_type").includes("id_token");
    if (ask("as") === "nobody") {
      answer.set("error", "access_denied");
    } else {
      const email = ask("as") === "other" ? `other.${ask("email")}` : ask("email");
      const redirectUri = ask("redirect_uri");
      answer.set(
        "code",
        grantCode({ email, isVerified: true, challenge: ask("code_challenge"), redirectUri }),
      );
      if (hasIdToken) answer.set("id_token", idToken(email));
    }
    const location = `${ask("redirect_uri")}${hasIdToken ? "#" : "?"}${answer}`;
    return new Response(null, { status: 302, headers: { location } });
  },

  "POST /common/oauth2/v2.0/token": async ({ request }) => {
    const form = new URLSearchParams(await request.text());
    const ask = (name: string) => form.get(name) ?? "";
    const email =
      ask("grant_type") === "refresh_token"
        ? mailTokens().get(ask("refresh_token"))
        : redeemCode(ask("code"), ask("code_verifier"), ask("redirect_uri"))?.email;
    if (!email) {
      const refusal = { error: "invalid_grant", error_description: "The code or token is not valid." };
      return Response.json(refusal, { status: 400 });
    }
    const [accessToken, refreshToken] = [`mail-${randomUUID()}`, `refresh-mail-${randomUUID()}`];
    mailTokens().set(accessToken, email).set(refreshToken, email);
    return Response.json({ access_token: accessToken, refresh_token: refreshToken, expires_in: 3600 });
  },

  "GET /v1.0/me": forMailbox((email) => Response.json({ mail: email, userPrincipalName: email })),

  [`GET ${MESSAGES}`]: forMailbox((_, { url }) => {
    const found = findMails((url.searchParams.get("$search") ?? "").replaceAll('"', ""));
    const start = Number(url.searchParams.get("$skip") ?? 0);
    const next = new URL(url);
    next.searchParams.set("$skip", String(start + PAGE));
    return Response.json({
      value: found.slice(start, start + PAGE).map(answerMail),
      "@odata.nextLink": start + PAGE < found.length ? next.href : undefined,
    });
  }),

  [`GET ${MESSAGES}/*`]: forMailbox((_, { rest }) => {
    const [id, form] = rest.split("/");
    const mail = mails().find((entry) => entry.id === id);
    if (!mail) return Response.json({ error: { code: "ErrorItemNotFound" } }, { status: 404 });
    return form === "$value"
      ? new Response(rawMail(mail), { headers: { "content-type": "text/plain; charset=utf-8" } })
      : Response.json({ ...answerMail(mail), body: { contentType: "html", content: mail.html } });
  }),
};
export default routes;

function forMailbox(answer: (email: string, call: Call) => Response) {
  return (call: Call) => {
    const token = call.request.headers.get("authorization")?.replace("Bearer ", "") ?? "";
    const email = mailTokens().get(token);
    return email
      ? answer(email, call)
      : Response.json({ error: { code: "InvalidAuthenticationToken" } }, { status: 401 });
  };
}

const answerMail = ({ id, sender, subject, preview, sentAt }: Mail) => ({
  id,
  sender: { emailAddress: sender },
  subject,
  bodyPreview: preview,
  sentDateTime: sentAt.toISOString(),
});

const idToken = (email: string) => `e30.${Buffer.from(JSON.stringify({ email })).toString("base64url")}.`;
