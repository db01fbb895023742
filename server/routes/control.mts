// What tests turn and read; the switches are explained in `switches.mts`.
import { refundOrder } from "../orders.mts";
import { received } from "../received.mts";
import type { Routes } from "../routes.mts";
import { storeById } from "../samples/catalogue.mts";
import { expireAccessTokens, revokeRefreshTokens, users } from "../sessions.mts";
import { resetState, wholeState } from "../state.mts";
import { readSwitches, switches } from "../switches.mts";

const routes: Routes = {
  "GET /control": () => json({ ...wholeState(), received: undefined }),

  /** `?operation=` or `?path=` gives only those requests. */
  "GET /control/received": ({ url }) => {
    const operation = url.searchParams.get("operation");
    const path = url.searchParams.get("path");
    return json(
      received().filter((one) => (!operation || one.operation === operation) && (!path || one.path === path)),
    );
  },

  /** Null takes a switch back; `{"reset": true}` forgets everything first. */
  "POST /control": async ({ request }) => {
    const { reset, ...wanted } = (await request.json()) as Record<string, unknown>;
    const changes = readSwitches(wanted);
    if (reset) resetState();
    const {
      expireAccessTokens: isExpiring,
      revokeRefreshTokens: isRevoking,
      refundOrder: orderId,
      ...lasting
    } = changes;
    if (isExpiring) expireAccessTokens();
    if (isRevoking) revokeRefreshTokens();
    if (orderId && ![...users().values()].filter((user) => refundOrder(user, orderId)).length)
      throw new Error(`Nobody has an order ${orderId}.`);
    Object.assign(switches(), lasting);
    return json(switches());
  },
};
export default routes;

function json(value: unknown) {
  const text = JSON.stringify(
    value,
    (_, part) => {
      if (part instanceof Map) return Object.fromEntries(part);
      // Stores and their products name each other.
      return part && storeById(part.id) === part ? part.name : part;
    },
    2,
  );
  return new Response(text, { headers: { "content-type": "application/json" } });
}
