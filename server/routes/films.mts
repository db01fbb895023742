// Films by those who have them with others: Varrow, Wendrix, and Mux, which keeps the files.
import { filmRecord } from "../minis/collections.mts";
import type { Call, Routes } from "../routes.mts";
import { productById, stores } from "../samples/catalogue.mts";
import { filmById, filmsOf } from "../samples/films.mts";

const KNOWN = 5;

const storeBy = (id: string) => stores.find(({ corvaneId }) => corvaneId === id);

const routes: Routes = {
  /** Six more films of a store, or of a product's store. The mini has the first of them. */
  "POST /varrow/1/mini/more": async ({ request, url }) => {
    const { location, owner_id } = await request.json();
    const id = String(owner_id).split("/").at(-1) ?? "";
    const store = location === "PRODUCT_PAGE" ? productById(id)?.store : storeBy(id);
    if (!store) return Response.json({ message: "Unknown owner" }, { status: 404 });
    const films = filmsOf(store).slice(KNOWN, KNOWN + 6);
    return Response.json({ result: films.map((film) => filmRecord(film, url.origin)) });
  },

  "GET /wendrix/api/v1/stores/*": ({ rest }) => {
    const store = storeBy(rest.replace(/\/videos$/, ""));
    if (!store) return Response.json({ message: "Unknown store" }, { status: 404 });
    const videos = filmsOf(store)
      .slice(0, 8)
      .map(({ id, products }, index) => ({
        id,
        videoable_type: index ? "Reel" : "Show",
        asset_playback_id: id,
        product_ids: products.map((product) => product.id),
      }));
    return Response.json({ videos });
  },

  "GET /mux/*": (call) => {
    const [id = "", file] = call.rest.split("/");
    const film = filmById(id);
    const path = file === "thumbnail.jpg" ? film?.poster?.url : film?.video;
    return path ? redirect(path, call) : new Response("No such asset", { status: 404 });
  },
};
export default routes;

const redirect = (path: string, { url }: Call) =>
  new Response(null, {
    status: 302,
    headers: { location: url.origin + path, "access-control-allow-origin": "*" },
  });
