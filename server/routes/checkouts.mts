// The page that takes the payment. It tells the app what happens by messages, as the app's web view hears them.
import { type Checkout, checkouts, dueOf, payCheckout } from "../checkouts.mts";
import { escapeHtml, html } from "../html.mts";
import { planOf } from "../prices.mts";
import type { Routes } from "../routes.mts";
import { storeById, variantById } from "../samples/catalogue.mts";

const routes: Routes = {
  "GET /checkouts/*": ({ rest }) => {
    const checkout = checkouts().get(rest.split("/")[0] ?? "");
    return checkout
      ? html(page(checkout))
      : html("<title>Checkout</title><p>This checkout has ended.</p>", 404);
  },

  "POST /checkouts/*": async ({ rest, request }) => {
    const spendsCash = (await request.text()) === "cash";
    const order = payCheckout(rest.split("/")[0] ?? "", { spendsCash });
    return order
      ? Response.json({ orderId: order.id, corvaneOrderId: order.corvaneOrderId })
      : new Response("This checkout has ended.", { status: 404 });
  },
};
export default routes;

const row = (name: string, amount: string, chosen = "") =>
  `<li><span>${escapeHtml(name)}${chosen && `<small>${escapeHtml(chosen)}</small>`}</span><b>${amount}</b></li>`;

/** What the shopper chose for a line. Names that begin with a line are for the store alone. */
const chosenFor = (attributes: unknown) =>
  (Array.isArray(attributes) ? (attributes as { key: string; value: string }[]) : [])
    .filter(({ key }) => !key.startsWith("_"))
    .map(({ key, value }) => `${key}: ${value}`)
    .join(", ");

function page(checkout: Checkout) {
  const { id, lines, currency, discount, discountCodes, offer, earned, order } = checkout;
  const store = escapeHtml(storeById(checkout.storeId)?.name ?? "");
  const inCurrency = (code: string) => new Intl.NumberFormat("en-US", { style: "currency", currency: code });
  const money = (cents: number) => inCurrency(currency).format(cents / 100);
  const { due, cash } = dueOf(checkout);
  const rows = [
    ...lines.map(({ quantity, cents, attributes, ...line }) => {
      const { variant, product } = variantById(line.variantId) ?? {};
      const plan = planOf(line)?.sellingPlan.name;
      const name = [product?.title ?? "Product", variant?.title, plan].filter(Boolean).join(", ");
      return row(`${quantity} × ${name}`, money(cents * quantity), chosenFor(attributes));
    }),
    ...(discount ? [row(`Discount ${discountCodes.join(", ")}`, money(-discount))] : []),
    ...(offer ? [row("Tovo Cash offer", money(-offer))] : []),
  ];
  return `<!doctype html>
<html lang="en">
<meta name="viewport" content="width=device-width">
<title>Pay ${store}</title>
<style>
body { color: #221a3a; font: 16px/1.5 system-ui, sans-serif; margin: 0 auto; max-width: 28rem; padding: 1.5rem; }
h1 { font-size: 1.4rem; }
ul { border-top: 1px solid #e6e2f0; list-style: none; margin: 0 0 1rem; padding: 0; }
li { border-bottom: 1px solid #e6e2f0; display: flex; gap: 1rem; justify-content: space-between; padding: .75rem 0; }
button { background: #4b2fd6; border: 0; border-radius: 14px; color: #fff; font: inherit; font-weight: 600; padding: 1rem; width: 100%; }
label { display: block; margin-bottom: 1rem; }
small { color: #6a6478; display: block; }
#back { background: none; color: inherit; margin-top: .5rem; }
button:disabled { opacity: .5; }
#says { min-height: 1.5rem; text-align: center; }
</style>
<h1>${store}</h1>
<ul>${rows.join("")}<li><span>Total</span><b id="total">${money(due)}</b></li></ul>
${
  cash && !order
    ? `<label><input type="checkbox" id="cash"> Pay ${money(cash)} of it with your Tovo Cash</label>`
    : ""
}
${earned ? `<p>This order brings you ${inCurrency("USD").format(earned / 100)} in Tovo Cash.</p>` : ""}
<button id="pay">Pay now</button>
<button id="back">Keep shopping</button>
<p id="says" role="status"></p>
<script>
const tell = (message) => {
  const text = JSON.stringify(message);
  if (window.ReactNativeWebView) ReactNativeWebView.postMessage(text);
  else if (parent !== window) parent.postMessage(text, "*");
};
const button = document.getElementById("pay");
document.getElementById("back").onclick = () => tell({ keep_shopping: true });
const says = document.getElementById("says");
const cash = document.getElementById("cash");
if (cash) cash.onchange = () => {
  document.getElementById("total").textContent = cash.checked ? "${money(due - cash)}" : "${money(due)}";
};
const completed = (corvaneOrderId) => {
  button.disabled = true;
  if (cash) cash.disabled = true;
  says.textContent = "Thank you. Your order is placed.";
  tell({ checkout_in_progress: false, checkout_completed: true, corvane_order_id: corvaneOrderId });
};
button.onclick = async () => {
  button.disabled = true;
  says.textContent = "Paying …";
  tell({ checkout_in_progress: true });
  const answer = await fetch("/checkouts/${id}/pay", { method: "POST", body: cash?.checked ? "cash" : "" }).catch(() => undefined);
  if (answer?.ok) return completed((await answer.json()).corvaneOrderId);
  button.disabled = false;
  says.textContent = "That didn't work. You have not been charged twice: try again.";
  tell({ checkout_in_progress: false });
};
// Opened again after a lost connection, it must not take the money a second time.
if ("${order?.corvaneOrderId ?? ""}") completed("${order?.corvaneOrderId ?? ""}");
</script>
</html>`;
}
