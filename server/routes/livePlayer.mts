// The page that plays a store's live show, and its recordings.
import { readFileSync } from "node:fs";
import { escapeHtml, html } from "../html.mts";
import { domainOf, productGid } from "../minis/collections.mts";
import type { Routes } from "../routes.mts";
import { type SampleStore, stores } from "../samples/catalogue.mts";
import { filmById, filmsOf } from "../samples/films.mts";

const script = `${import.meta.dirname}/../partners/yarrowby/show.js`;

const routes: Routes = {
  "GET /sdk/2023-03/show.js": () =>
    new Response(readFileSync(script), { headers: { "content-type": "text/javascript; charset=utf-8" } }),

  "GET /sdk/2023-03/reze/*": ({ rest }) => {
    const [domain, recording] = rest.split("/vod/");
    const store = stores.find((each) => domainOf(each) === domain);
    const show = store && showOf(store, recording);
    return html(`<!doctype html>
<html lang="en">
<meta name="viewport" content="width=device-width">
<title>${escapeHtml(show?.title ?? "No show")}</title>
<style>
html, body, video { background: #000; height: 100%; margin: 0; width: 100%; }
video { display: block; object-fit: cover; }
</style>
<video src="${show?.film ?? ""}" playsinline></video>
<script type="application/json" id="show">${JSON.stringify(show ?? null).replaceAll("<", "\\u003c")}</script>
<script type="module" src="/sdk/2023-03/show.js"></script>
</html>`);
  },
};
export default routes;

function showOf(store: SampleStore, recording: string | undefined) {
  const film = recording ? filmById(recording) : filmsOf(store).find(({ isWide }) => !isWide);
  if (film?.store !== store) return undefined;
  const products = store.products.slice(0, 6);
  return {
    title: recording ? "Last week’s show" : "The winter evening show",
    film: film.video,
    aspectRatio: film.isWide ? "16:9" : "9:16",
    isRecording: Boolean(recording),
    products: products.map((product) => ({ id: productGid(product), title: product.title })),
  };
}
