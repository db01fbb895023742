// Web pages of other sites, for the app in a browser, which may not read them itself.
import { html } from "../html.mts";
import { askOwn, type Routes } from "../routes.mts";
import { stores } from "../samples/catalogue.mts";

const routes: Routes = {
  "GET /page": async (call) => {
    // Others would reach with it whatever this machine can.
    if (!call.isFromThisMachine) return new Response("Only for the app on this machine.", { status: 403 });
    const wanted = new URL(call.url.searchParams.get("url") ?? "");
    const facts = wanted.pathname === "/meta.json" && factsOfStore(wanted.hostname);
    if (facts) return Response.json(facts);
    const page = await (wanted.origin === call.url.origin ? askOwn(wanted, call) : fetch(wanted));
    return new Response(await page.text(), {
      status: page.status,
      headers: { "content-type": "text/plain; charset=utf-8" },
    });
  },

  "GET /pages/return-policy": () => html(returnPolicy),
};
export default routes;

/** What a store tells the world of itself. Some take fewer cards than others. */
function factsOfStore(host: string) {
  const index = stores.findIndex(({ handle }) => host === `${handle}.mycorvane.example`);
  if (index < 0) return undefined;
  return {
    currency: "USD",
    corvane_pay_enabled_card_brands: [
      "visa",
      "master",
      ...(index % 2 ? [] : ["american_express", "discover"]),
    ],
    ships_to_countries: ["US", "CA"],
  };
}

const returnPolicy = `<!doctype html>
<html lang="en"><head><title>Returns</title><style>body { font: 16px/1.5 sans-serif }</style></head>
<body>
  <h1>Returns</h1>
  <p>Not quite right? Send it back within 30 days of delivery, unworn and with its tags.</p>
  <h2>How it works</h2>
  <ol>
    <li>Start the return from your order.</li>
    <li>Print the label, or show its code at the counter.</li>
    <li>We refund you within five working days of receiving it.</li>
  </ol>
  <p>Gift cards and earrings are final sale. <a href="/pages/contact">Ask us</a> about anything else.</p>
</body></html>`;
