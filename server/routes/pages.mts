// Web pages of other sites, for the app in a browser, which may not read them itself.
import type { Routes } from "../routes.mts";

const routes: Routes = {
  "GET /page": async ({ url }) => {
    const page = await fetch(new URL(url.searchParams.get("url") ?? ""));
    return new Response(await page.text(), {
      status: page.status,
      headers: { "content-type": "text/plain; charset=utf-8" },
    });
  },

  "GET /pages/return-policy": () =>
    new Response(returnPolicy, { headers: { "content-type": "text/html; charset=utf-8" } }),
};
export default routes;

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
