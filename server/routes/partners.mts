// The partners' own pages, on which users agree to a connection and end it.
import {
  answerRequest,
  connectionById,
  endConnection,
  findRequest,
  partnerByHandle,
} from "../connections.mts";
import { shopperOf } from "../paySession.mts";
import type { Routes } from "../routes.mts";
import { signInPage } from "../signInPage.mts";

const idIn = (url: URL) => url.searchParams.get("id") ?? "";
const nameOf = (handle: string) => partnerByHandle(handle)?.name ?? handle;

const gone = () => new Response("This address has run out. Start again in the app.", { status: 410 });

const routes: Routes = {
  "GET /partners/connect": ({ url, request }) => {
    const asked = findRequest(idIn(url), shopperOf(request));
    if (!asked) return gone();
    const title = `Connect ${nameOf(asked.handle)} with Tovo?`;
    return signInPage(url, { title, email: "", ways: { allowed: "Allow", refused: "Refuse" } });
  },

  "GET /partners/connect/complete": ({ url, request }) => {
    const shopper = shopperOf(request);
    const asked = findRequest(idIn(url), shopper);
    if (!asked || !shopper) return gone();
    const isAllowed = url.searchParams.get("as") === "allowed";
    answerRequest(idIn(url), shopper, isAllowed);
    const location = asked.returnTo + (isAllowed ? "" : "?error=access_denied");
    return new Response(null, { status: 302, headers: { location } });
  },

  "GET /partners/disconnect": ({ url }) => {
    const connection = connectionById(idIn(url));
    if (!connection) return gone();
    const title = `End the connection of ${nameOf(connection.handle)} with Tovo?`;
    return signInPage(url, { title, email: "", ways: { ended: "End it" } });
  },

  "GET /partners/disconnect/complete": ({ url }) => {
    const connection = connectionById(idIn(url));
    if (!connection) return gone();
    endConnection(connection);
    return signInPage(url, {
      title: "The connection has ended. You can close this page.",
      email: "",
      ways: {},
    });
  },

  "GET /partners/terms": ({ url }) =>
    signInPage(url, { title: "We use your orders for nothing but this.", email: "", ways: {} }),
};
export default routes;
