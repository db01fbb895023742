// What somebody who writes minis runs on their own computer, with links that open theirs in the app.
import { readFileSync } from "node:fs";
import { extname } from "node:path";
import { unzipSync } from "fflate";
import { html } from "../html.mts";
import { bundleOf } from "../minis/bundles.mts";
import type { Routes } from "../routes.mts";

const encode = (params: object) => Buffer.from(JSON.stringify(params)).toString("base64url");

const routes: Routes = {
  "HEAD /status": () => new Response(null),

  /** `?app=` is the address of an app in a browser. Phones know their own links. */
  "GET /minis/developer": ({ url }) => {
    const app = url.searchParams.get("app") ?? "tovoapp:/";
    const web = {
      devServerUrl: `${url.origin}/minis/developer/web/`,
      permissions: ["CAMERA"],
      scopes: ["profile", "orders"],
    };
    const remote = {
      handle: "colour-lab",
      bundleUrl: `${url.origin}/minis/developer/colour-lab.bundle`,
      rnVersion: "0.86",
      features: ["STANDALONE"],
      extensionTargets: ["tovo.product.variants.render-before"],
      extensionInputQueryUrlPrefix: `${url.origin}/minis/developer/queries`,
    };
    return html(`<!doctype html>
<html lang="en">
<meta name="viewport" content="width=device-width">
<title>My minis</title>
<style>body { font: 17px/1.5 system-ui, sans-serif; padding: 1.5rem } a { display: block; padding: .6rem 0 }</style>
<h1>My minis</h1>
<a href="${app}/mini/style-quiz?devParams=${encode(web)}">Style quiz, a web page</a>
<a href="${app}/mini/remote/${encode(remote)}">Color lab, a bundle</a>
</html>`);
  },

  /** The files of the published one, as they are before they are packed. */
  "GET /minis/developer/web/*": ({ rest }) => {
    const name = extname(rest) ? rest : "index.html";
    const file = unzipSync(bundleOf("style-quiz")?.archive ?? new Uint8Array())[`style-quiz/${name}`];
    if (!file) return new Response(null, { status: 404 });
    const types: Record<string, string> = { ".css": "text/css", ".js": "text/javascript" };
    return new Response(file as BodyInit, {
      headers: { "content-type": types[extname(name)] ?? "text/html; charset=utf-8" },
    });
  },

  /** What the block wants to know of the page's product. */
  "GET /minis/developer/queries/*": () =>
    new Response("query ($id: ID!) { product(id: $id) { title } }", {
      headers: { "access-control-allow-origin": "*" },
    }),

  "GET /minis/developer/colour-lab.bundle": ({ url }) => {
    if (url.searchParams.get("platform") !== "web") {
      return new Response("Only built for browsers", { status: 404 });
    }
    const script = readFileSync(`${import.meta.dirname}/../samples/remote-minis/colour-lab.js`, "utf8");
    return new Response(script, { headers: { "content-type": "text/javascript" } });
  },
};
export default routes;
