// Where cards are left, and the page on which a bank asks whether it is really its customer.
import { challenges, keepCard } from "../cardVault.mts";
import { html } from "../html.mts";
import type { Routes } from "../routes.mts";

const routes: Routes = {
  "POST /sessions": async ({ request }) => {
    const { card = {} } = await request.json();
    const fields: Record<string, string> = {};
    if (!/^\d{12,19}$/.test(card.number)) fields.number = "is_not_a_credit_card_number";
    if (!/^\d{3,4}$/.test(card.verificationCode))
      fields.verification_value = "is_not_valid_for_this_card_type";
    if (Date.UTC(card.expiryYear, card.expiryMonth) < Date.now()) fields.year = "credit_card_is_expired";
    return Object.keys(fields).length
      ? Response.json({ fields }, { status: 422 })
      : Response.json({ token: keepCard(card.number) });
  },

  "GET /card-challenges/*": ({ rest }) =>
    challenges().has(rest) ? html(page) : new Response("This question has been answered.", { status: 404 }),

  "POST /card-challenges/*": async ({ rest, request }) => {
    const challenge = challenges().get(rest);
    if (!challenge) return new Response("This question has been answered.", { status: 404 });
    challenge.state = (await request.text()) === "approve" ? "approved" : "refused";
    return Response.json({});
  },
};
export default routes;

const page = `<!doctype html>
<html lang="en">
<meta name="viewport" content="width=device-width">
<title>Is it you?</title>
<style>
body { color: #221a3a; font: 17px/1.5 system-ui, sans-serif; margin: 0 auto; max-width: 24rem; padding: 2rem 1.5rem; }
h1 { font-size: 1.4rem; }
button { background: #f1eff6; border: 0; border-radius: 14px; color: #221a3a; display: block; font: inherit; font-weight: 600; margin: 12px 0; padding: 1rem; width: 100%; }
button:first-of-type { background: #0b5c52; color: #fff; }
</style>
<h1>Sample Bank</h1>
<p>Someone wants to use your card. Is it you?</p>
<button value="approve">Approve</button>
<button value="refuse">Refuse</button>
<script>
const tell = (text) => {
  if (window.ReactNativeWebView) ReactNativeWebView.postMessage(text);
  else if (parent !== window) parent.postMessage(text, "*");
};
for (const button of document.querySelectorAll("button")) {
  button.onclick = async () => {
    await fetch(location.href, { method: "POST", body: button.value });
    // The first for who adds a card, the second for who pays with one.
    tell(JSON.stringify({ type: "3ds_completed" }));
    tell("3DS-authentication-complete");
  };
}
</script>
</html>`;
