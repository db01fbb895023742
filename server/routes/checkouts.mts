// The page that takes the payment. It tells the app what happens by messages, as the app's web view hears them.
import { usd } from "../carts.mts";
import { checkouts, payCheckout } from "../checkouts.mts";
import { pieceCents, planOf, priceOf } from "../prices.mts";
import type { Routes } from "../routes.mts";
import { storeById, variantById } from "../samples/catalogue.mts";

const escapeHtml = (text: string) => text.replace(/[&<>"']/g, (character) => `&#${character.charCodeAt(0)};`);
const html = (body: string, status = 200) =>
  new Response(body, { status, headers: { "content-type": "text/html; charset=utf-8" } });

const routes: Routes = {
  "GET /checkouts/*": ({ rest }) => {
    const checkout = checkouts().get(rest.split("/")[0] ?? "");
    if (!checkout) return html("<title>Checkout</title><p>This checkout has ended.</p>", 404);
    const { before, after } = priceOf(checkout);
    const row = (name: string, cents: string) => `<li><span>${escapeHtml(name)}</span><b>${cents}</b></li>`;
    const rows = checkout.lines.map((line) => {
      const { variant, product } = variantById(line.variantId) ?? {};
      const plan = planOf(line)?.sellingPlan.name;
      const name = [product?.title ?? "Product", variant?.title, plan].filter(Boolean).join(", ");
      return row(`${line.quantity} × ${name}`, `$${usd(line.quantity * pieceCents(line)).amount}`);
    });
    if (after < before) rows.push(row("Discount", `-$${usd(before - after).amount}`));
    const store = escapeHtml(storeById(checkout.storeId)?.name ?? "");
    return html(
      page({
        id: checkout.id,
        store,
        rows: rows.join(""),
        total: usd(after).amount,
        corvaneOrderId: checkout.order?.corvaneOrderId,
      }),
    );
  },

  "POST /checkouts/*": ({ rest }) => {
    const order = payCheckout(rest.split("/")[0] ?? "");
    return order
      ? Response.json({ orderId: order.id, corvaneOrderId: order.corvaneOrderId })
      : new Response("This checkout has ended.", { status: 404 });
  },
};
export default routes;

const page = ({
  id,
  store,
  rows,
  total,
  corvaneOrderId = "",
}: Record<"id" | "store" | "rows" | "total", string> & { corvaneOrderId?: string }) => `<!doctype html>
<html lang="en">
<meta name="viewport" content="width=device-width">
<title>Pay ${store}</title>
<style>
body { color: #221a3a; font: 16px/1.5 system-ui, sans-serif; margin: 0 auto; max-width: 28rem; padding: 1.5rem; }
h1 { font-size: 1.4rem; }
ul { border-top: 1px solid #e6e2f0; list-style: none; margin: 0 0 1rem; padding: 0; }
li { border-bottom: 1px solid #e6e2f0; display: flex; gap: 1rem; justify-content: space-between; padding: .75rem 0; }
button { background: #4b2fd6; border: 0; border-radius: 14px; color: #fff; font: inherit; font-weight: 600; padding: 1rem; width: 100%; }
#back { background: none; color: inherit; margin-top: .5rem; }
button:disabled { opacity: .5; }
#says { min-height: 1.5rem; text-align: center; }
</style>
<h1>${store}</h1>
<ul>${rows}<li><span>Total</span><b>$${total}</b></li></ul>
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
const completed = (corvaneOrderId) => {
  button.disabled = true;
  says.textContent = "Thank you. Your order is placed.";
  tell({ checkout_in_progress: false, checkout_completed: true, corvane_order_id: corvaneOrderId });
};
button.onclick = async () => {
  button.disabled = true;
  says.textContent = "Paying …";
  tell({ checkout_in_progress: true });
  const answer = await fetch("/checkouts/${id}/pay", { method: "POST" }).catch(() => undefined);
  if (answer?.ok) return completed((await answer.json()).corvaneOrderId);
  button.disabled = false;
  says.textContent = "That didn't work. You have not been charged twice: try again.";
  tell({ checkout_in_progress: false });
};
// Opened again after a lost connection, it must not take the money a second time.
if ("${corvaneOrderId}") completed("${corvaneOrderId}");
</script>
</html>`;
