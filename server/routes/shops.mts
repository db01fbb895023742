// The stores' own sites: a front page, its products, its policies, the way to a checkout, and a buyer's order.
import { buyerTokenOf } from "../buyerTokens.mts";
import { createCheckout } from "../checkouts.mts";
import { escapeHtml, html } from "../html.mts";
import { redeemTicket, shopperOf } from "../paySession.mts";
import type { Routes } from "../routes.mts";
import { type SampleProduct, type SampleStore, storeByHandle, variantById } from "../samples/catalogue.mts";

const policies: Record<string, string> = {
  "refund-policy": "Send it back within 30 days of delivery, unworn. We refund you within five working days.",
  "shipping-policy": "We send your order within two working days. Orders over $75 travel for free.",
  "privacy-policy": "We use your address to send your order, and for nothing else.",
};
const titleOf = (policy: string) => policy.replace("-", " ").replace(/^./, (first) => first.toUpperCase());

const routes: Routes = {
  "GET /pay/open/*": ({ rest }) => redeemTicket(rest),

  "GET /shops/*": ({ rest, url, request }) => {
    const [handle, kind, id = ""] = rest.split("/");
    const store = storeByHandle(handle ?? "");
    if (!store) return page(undefined, "Nothing here", "<p>There is no such shop.</p>", 404);
    if (!kind) return page(store, store.name, frontPage(store));
    const product = kind === "products" && store.products.find((each) => each.handle === id);
    if (product) return page(store, product.title, productPage(product, url.searchParams.get("variant")));
    const policy = kind === "policies" && policies[id];
    // For the app, which has its own frame and title.
    if (policy && url.searchParams.has("embedded")) return html(`<p>${policy}</p>`);
    if (policy) return page(store, titleOf(id), `<h1>${titleOf(id)}</h1><p>${policy}</p>`);
    if (kind === "buy") return buy(store, url, request);
    if (kind === "status") return page(store, "Your order", statusPage(store, request));
    return page(store, "Not found", "<h1>Not found</h1><p>This page has moved or never was.</p>", 404);
  },
};
export default routes;

function buy(store: SampleStore, { origin, searchParams }: URL, request: Request) {
  const user = shopperOf(request);
  if (!user) {
    return page(
      store,
      "Sign in",
      "<h1>Sign in</h1><p>Open this shop from the app to pay with your wallet.</p>",
      401,
    );
  }
  const lines = [{ variantId: searchParams.get("variant") ?? "", quantity: 1 }];
  const { checkout, userErrors } = createCheckout(user, { storeId: store.id, lines }, origin);
  if (checkout) return new Response(null, { status: 303, headers: { location: checkout.url } });
  const reason = userErrors.map(({ message }) => escapeHtml(message)).join(" ");
  return page(store, "Not available", `<h1>Not available</h1><p>${reason}</p>`, 409);
}

const frontPage = (store: SampleStore) => `
<img class="cover" src="${store.cover.url}" alt="">
<h1>${escapeHtml(store.name)}</h1>
<p>${escapeHtml(store.description)}</p>
<ul>${store.products
  .map(
    ({ handle, title, price, images }) => `<li><a href="/shops/${store.handle}/products/${handle}">
<img src="${images[0]?.url}" alt=""><span>${escapeHtml(title)}</span><b>$${price.amount}</b></a></li>`,
  )
  .join("")}</ul>`;

function productPage({ store, title, description, images, variants }: SampleProduct, wanted: string | null) {
  const chosen = (wanted && variantById(wanted)?.variant) || variants.find((each) => each.availableForSale);
  const options = variants.map(
    ({ id, title: name, price, availableForSale }) =>
      `<option value="${id}"${id === chosen?.id ? " selected" : ""}${availableForSale ? "" : " disabled"}>
${escapeHtml(name)}, $${price.amount}${availableForSale ? "" : " (sold out)"}</option>`,
  );
  const isSoldOut = !variants.some(({ availableForSale }) => availableForSale);
  return `
<img class="cover" src="${images[0]?.url}" alt="">
<h1>${escapeHtml(title)}</h1>
<p>${escapeHtml(description)}</p>
<form action="/shops/${store.handle}/buy">
<select name="variant" aria-label="Variant">${options.join("")}</select>
<button${isSoldOut ? " disabled" : ""}>${isSoldOut ? "Sold out" : "Buy it now"}</button>
</form>`;
}

/** Where a buyer finds themselves after an order on the store's own site. */
function statusPage(store: SampleStore, request: Request) {
  const token = buyerTokenOf(store);
  // The page that led here can be the app in a browser.
  const from = request.headers.get("referer");
  const app = from && !from.startsWith(new URL(request.url).origin) ? new URL(from).origin : "tovoapp:/";
  return `
<h1>Thank you for your order</h1>
<p>Follow it in Tovo: open the app by the link, or copy the code first.</p>
<input id="code" aria-label="Code" value="${token}" readonly>
<button onclick="navigator.clipboard.writeText(code.value).then(() => this.textContent = 'Copied')">Copy the code</button>
<p><a href="${escapeHtml(app)}/u/download?buyer_token=${encodeURIComponent(token)}">Open in Tovo</a></p>`;
}

function page(store: SampleStore | undefined, title: string, body: string, status = 200) {
  const links = Object.keys(policies).map(
    (policy) => `<a href="/shops/${store?.handle}/policies/${policy}">${titleOf(policy)}</a>`,
  );
  return html(
    `<!doctype html>
<html lang="en">
<meta name="viewport" content="width=device-width">
<title>${escapeHtml(title)}</title>
<style>
:root { --brand: ${store?.color ?? "#221a3a"}; }
body { color: #221a3a; font: 16px/1.5 system-ui, sans-serif; margin: 0; }
header { background: var(--brand); padding: 1rem; text-align: center; }
header a { color: #fff; font-weight: 700; text-decoration: none; text-shadow: 0 0 4px #0008; }
main { margin: 0 auto; max-width: 40rem; padding: 1rem; }
h1 { font-size: 1.6rem; line-height: 1.2; margin: 1rem 0 .5rem; }
.cover { aspect-ratio: 4 / 3; border-radius: 12px; display: block; object-fit: cover; width: 100%; }
ul { display: grid; gap: 1rem; grid-template-columns: 1fr 1fr; list-style: none; padding: 0; }
li a { color: inherit; text-decoration: none; }
li img { aspect-ratio: 1; border-radius: 12px; display: block; object-fit: cover; width: 100%; }
li span, li b { display: block; }
input, select, button { border: 1px solid #c9c4d8; border-radius: 12px; box-sizing: border-box; font: inherit; margin-top: .75rem; padding: .9rem; width: 100%; }
input, select { background: #fff; color: inherit; }
button { background: #221a3a; border: 0; color: #fff; font-weight: 600; }
button:disabled { opacity: .5; }
footer { display: flex; flex-wrap: wrap; font-size: .9rem; gap: 1rem; justify-content: center; padding: 1.5rem 1rem; }
footer a { color: #5b5470; }
</style>
${store ? `<header><a href="/shops/${store.handle}">${escapeHtml(store.name)}</a></header>` : ""}
<main>${body}</main>
${store ? `<footer>${links.join("")}</footer>` : ""}
</html>`,
    status,
  );
}
