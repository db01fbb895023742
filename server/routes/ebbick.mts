// Ebbick: the films of one store after the other, until each has had its turn.
import { filmRecord, rezeGid } from "../minis/collections.mts";
import { idOf } from "../minis/places/ebbick.mts";
import type { Routes } from "../routes.mts";
import { stores } from "../samples/catalogue.mts";
import { filmsOf } from "../samples/films.mts";

/** Those with films. */
const known = stores.filter((_, index) => index % 4 === 0);

const routes: Routes = {
  "POST /ebbick/widget/minis-infinite-scroll": async ({ request, url }) => {
    const { currentShops } = await request.json();
    const next = known.find((store) => !currentShops.includes(rezeGid(store)));
    if (!next) return Response.json({ success: false });
    const items = filmsOf(next)
      .slice(0, 4)
      .map((film) => filmRecord(film, url.origin, idOf(film)));
    return Response.json({ success: true, items, rezeId: rezeGid(next) });
  },
};
export default routes;
