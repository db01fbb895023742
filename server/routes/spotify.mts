// The music service: its sign-in page, and what it tells of who has signed in.
import { randomUUID } from "node:crypto";
import { html } from "../html.mts";
import type { Call, Routes } from "../routes.mts";
import { artists } from "../samples/artists.mts";
import { signInPage } from "../signInPage.mts";

/** The page of the app's site that the sign-in ends on. */
const REDIRECT_PATH = "/mini/tunelot";

/** An access token begins with what its owner chose on the sign-in page. */
const accounts: Record<string, { display_name: string; artists: typeof artists }> = {
  listener: { display_name: "Maya", artists },
  newcomer: { display_name: "Maya's new account", artists: [] },
};

const routes: Routes = {
  "GET /spotify/authorize": ({ url }) =>
    signInPage(url, {
      title: "Connect your music",
      email: "maya@mail.example",
      ways: {
        listener: "Continue as Maya",
        newcomer: "Continue with an account without artists",
        ended: "Continue with a sign-in that has ended",
        denied: "Refuse",
      },
    }),

  "GET /spotify/authorize/complete": ({ url: { searchParams } }) => {
    const ask = (name: string) => searchParams.get(name) ?? "";
    const target = ask("redirect_uri");
    if (!URL.canParse(target) || new URL(target).pathname !== REDIRECT_PATH) {
      return new Response("INVALID_CLIENT: Invalid redirect URI", { status: 400 });
    }
    const state = ask("state");
    const location =
      ask("as") === "denied"
        ? `${target}?${new URLSearchParams({ error: "access_denied", state })}`
        : `${target}#${new URLSearchParams({
            access_token: `${ask("as")}.${randomUUID()}`,
            token_type: "Bearer",
            expires_in: "3600",
            state,
          })}`;
    return new Response(null, { status: 302, headers: { location } });
  },

  // In a browser the app can't see where a frame has gone, so the page tells it.
  [`GET ${REDIRECT_PATH}`]: () =>
    html(`<!doctype html><title>Signed in</title><script>parent.postMessage(location.href, "*");</script>`),

  "GET /spotify/v1/me": (call) => {
    const account = accountOf(call);
    if (!account) return refuse();
    const url = new URL("/cdn/artist-suede-radio?width=300", call.url).href;
    return Response.json({
      id: "maya",
      display_name: account.display_name,
      images: account.artists.length ? [{ url, width: 300, height: 300 }] : [],
    });
  },

  "GET /spotify/v1/me/top/artists": (call) => {
    const account = accountOf(call);
    if (!account) return refuse();
    const limit = Number(call.url.searchParams.get("limit")) || 20;
    const items = account.artists.slice(0, limit).map(({ picture, ...artist }) => ({
      ...artist,
      images: [640, 320, 160].map((side) => ({
        url: new URL(`${picture.url}?width=${side}`, call.url).href,
        width: side,
        height: side,
      })),
    }));
    return Response.json({ items, total: account.artists.length, limit, offset: 0 });
  },
};
export default routes;

function accountOf({ request }: Call) {
  const [, kind = ""] = /^Bearer (\w+)\./.exec(request.headers.get("authorization") ?? "") ?? [];
  return Object.hasOwn(accounts, kind) ? accounts[kind] : undefined;
}

const refuse = () =>
  Response.json({ error: { status: 401, message: "The access token expired" } }, { status: 401 });
