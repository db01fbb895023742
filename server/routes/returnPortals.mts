// Where two partners take returns: Mallesk and Dovetal have the same page. An order's number alone doesn't tell whose
// it is, since the sample orders have the same for every user.
import { escapeHtml, html } from "../html.mts";
import { type Order, ordersOf, storeOf } from "../orders.mts";
import { requestReturn, returnInformation } from "../returns.mts";
import type { Call, Routes } from "../routes.mts";
import { type User, users } from "../sessions.mts";

const REASONS = { SIZE_TOO_LARGE: "Too large", SIZE_TOO_SMALL: "Too small", UNWANTED: "I changed my mind" };

type Purchase = { user: User; order: Order };

/** What each partner calls the order's number and the buyer's address. */
const portal = (orderName: string, emailName: string) => {
  const find = ({ searchParams }: URL) =>
    purchaseOf(searchParams.get(orderName) ?? "", searchParams.get(emailName) ?? "");
  return {
    ask({ url }: Call) {
      const found = find(url);
      return found ? orderPage(found) : askPage(url, orderName, emailName);
    },
    async take({ url, request }: Call) {
      const found = find(url);
      if (!found) return askPage(url, orderName, emailName);
      const wishes = new URLSearchParams(await request.text());
      const returnReason = wishes.get("reason") ?? "";
      const lines = wishes.getAll("line").map((id) => ({ sourceLineItemId: id, quantity: 1, returnReason }));
      return requestReturn(found.user, found.order, lines)
        ? page("Your return is on its way", "<p>We have sent you a label. You can go back to the app.</p>")
        : orderPage(found, "Choose what you send back.");
    },
  };
};

const mallesk = portal("orderId", "customerEmail");
const dovetal = portal("orderId", "orderEmail");

const routes: Routes = {
  "GET /mallesk/api/tovomini/start": mallesk.ask,
  "POST /mallesk/api/tovomini/start": mallesk.take,
  "GET /dovetal/return/new": dovetal.ask,
  "POST /dovetal/return/new": dovetal.take,
};
export default routes;

function purchaseOf(orderId: string, email: string): Purchase | undefined {
  const number = orderId.split("/").at(-1)?.replace("#", "");
  for (const user of users().values()) {
    const order = ordersOf(user).find(
      (each) =>
        // Links have the commerce platform's number, and buyers know the other one.
        (each.corvaneOrderId === number || each.number === `#${number}`) &&
        (each.checkoutEmail ?? user.email) === email.trim().toLowerCase(),
    );
    if (order && !user.isDeleted) return { user, order };
  }
}

function askPage({ searchParams }: URL, orderName: string, emailName: string) {
  const own = [orderName, emailName];
  const kept = [...searchParams]
    .filter(([name]) => !own.includes(name))
    .map(([name, value]) => `<input type="hidden" name="${escapeHtml(name)}" value="${escapeHtml(value)}">`);
  const wasAsked = own.some((name) => searchParams.get(name));
  return page(
    "Find your order",
    `${wasAsked ? `<p role="alert">We don't know this order with this address.</p>` : ""}
<form>${kept.join("")}
<label>Order number <input name="${orderName}" required></label>
<label>E-mail address <input name="${emailName}" type="email" required></label>
<button>Find it</button></form>`,
  );
}

function orderPage({ user, order }: Purchase, fault = "") {
  const { nodes } = returnInformation(user, order).returnableLineItems;
  const items = nodes.map(
    ({ lineItem }) =>
      `<label><input type="checkbox" name="line" value="${lineItem.id}"> ${escapeHtml(lineItem.title)}</label>`,
  );
  const reasons = Object.entries(REASONS).map(([id, text]) => `<option value="${id}">${text}</option>`);
  return page(
    `Your order ${order.number} at ${storeOf(order).name}`,
    items.length
      ? `${fault && `<p role="alert">${fault}</p>`}
<form method="post">${items.join("")}
<label>Why? <select name="reason">${reasons.join("")}</select></label>
<button>Send it back</button></form>`
      : "<p>There is nothing left to send back.</p>",
  );
}

const page = (title: string, body: string) =>
  html(`<!doctype html>
<html lang="en">
<meta name="viewport" content="width=device-width">
<title>Returns</title>
<style>
body { color: #221a3a; font: 17px/1.5 system-ui, sans-serif; margin: 0 auto; max-width: 26rem; padding: 2rem 1.5rem; }
h1 { font-size: 1.4rem; }
label { border-bottom: 1px solid #e6e2f0; display: block; padding: .9rem 0; }
input:not([type=checkbox]), select { border: 1px solid #8a84a0; border-radius: 10px; box-sizing: border-box; display: block; font: inherit; margin-top: .3rem; padding: .6rem; width: 100%; }
button { background: #1f5f4a; border: 0; border-radius: 14px; color: #fff; font: inherit; font-weight: 600; margin-top: 1.5rem; padding: 1rem; width: 100%; }
[role=alert] { color: #b3261e; }
</style>
<h1>${escapeHtml(title)}</h1>
${body}
</html>`);
