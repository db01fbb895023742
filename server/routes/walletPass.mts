// What a shopper's pass says to those who scan it.
import { randomUUID } from "node:crypto";
import { type Routes, refuse } from "../routes.mts";
import { sessionOf, type User } from "../sessions.mts";
import { userState } from "../state.mts";

const passes = userState("walletPasses", (_: User) => ({ code: `TOVO-PASS:${randomUUID()}` }));

const routes: Routes = {
  "GET /api/wallet-pass": ({ request, switches }) => {
    const session = switches.expireAccessTokens ? undefined : sessionOf(request);
    return session
      ? Response.json(passes(session.user))
      : refuse(401, "The access token is missing or expired.");
  },
};
export default routes;
