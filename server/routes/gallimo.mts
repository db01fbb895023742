// Gallimo: a store's posts, which it first has to collect.
import { GALLIMO_KEY } from "@app/minis-platform/partners";
import { domainOf, productGid } from "../minis/collections.mts";
import { feedTypeOf } from "../minis/places/gallimo.mts";
import { type Call, type Routes, refuse } from "../routes.mts";
import { stores } from "../samples/catalogue.mts";
import { filmsOf } from "../samples/films.mts";
import { runState } from "../state.mts";

const COUNTS = ["25%", "50%", "75%"];
/** How often was asked for a store's posts. */
const asked = runState("gallimoFeeds", () => new Map<string, number>());

const storeOf = ({ url }: Call) =>
  stores.find((store) => domainOf(store) === url.searchParams.get("account"));

const routes: Routes = {
  "POST /gallimo/minis/config": async (call) => {
    const { secret } = await call.request.json();
    const store = storeOf(call);
    if (secret !== GALLIMO_KEY || !store) return refuse(403, "Unknown account");
    return Response.json({ feedType: feedTypeOf(store), config: { api_version: "v2", limit: 12 } });
  },

  "GET /gallimo/feed/v2": (call) => {
    const store = storeOf(call);
    if (!store) return Response.json({ meta: { code: 404 } }, { status: 404 });
    const times = asked().get(store.id) ?? 0;
    asked().set(store.id, times + 1);
    if (COUNTS[times]) return Response.json({ meta: { code: 202, loading_count: COUNTS[times] } });

    const films = filmsOf(store).slice(0, Number(call.url.searchParams.get("limit")));
    const data = films.map(({ id, video, poster, products }) => ({
      id,
      caption: { text: products[0] && `${products[0].title}. ${products[0].description}` },
      images: { standard_resolution: { url: poster && call.url.origin + poster.url } },
      videos: { standard_resolution: { url: call.url.origin + video } },
      tagged_products: products.map((product) => ({ gid: productGid(product) })),
    }));
    return Response.json({ meta: { code: 200 }, data });
  },
};
export default routes;
