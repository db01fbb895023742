// Nimbrel: more films for those who opened its mini, and grids of one store's films or of what many people watch.
import { domainOf, productGid, rezeGid } from "../minis/collections.mts";
import { remember } from "../received.mts";
import { type Call, type Routes, refuse } from "../routes.mts";
import { productById, stores } from "../samples/catalogue.mts";
import { type Film, filmsOf } from "../samples/films.mts";

const VIEWS = [1_250_000, 12_345, 999, 1050, 0, undefined];

/** Two films of each store in turn: the first two, the next two and so on. */
const filmsOfAll = (turn: number) => stores.flatMap((store) => filmsOf(store).slice(2 * turn, 2 * turn + 2));
const isTrending = (film: Film) => filmsOf(film.store).findIndex(({ id }) => id === film.id) < 2;
const isPopular = ({ id }: Film) => Number(id) % 2 === 1;

const toRecord = (film: Film, { url }: Call) => ({
  id: film.id,
  rezeGID: rezeGid(film.store),
  // One never has sound.
  videoUrl: url.origin + film.video + (film.id.endsWith("02") ? "?muted=true" : ""),
  posterUrl: film.poster && url.origin + film.poster.url,
  productIds: film.products.map(productGid),
  isTrending: isTrending(film),
  isPopularOnSocial: isPopular(film),
  numOfViews: VIEWS[Number(film.id) % VIEWS.length],
});

const answer = (films: Film[], call: Call) => Response.json(films.map((film) => toRecord(film, call)));
const unknown = () => refuse(404, "Unknown");

const pageAt = (offset: unknown, films: Film[], size: number, call: Call) =>
  answer(films.slice(Number(offset), Number(offset) + size), call);

const routes: Routes = {
  /** Six at a time that the feed doesn't have yet, until it has them all. */
  "POST /nimbrel/tovo/get-videos/recommended": async (call) => {
    const { entryPointVideoIds } = await call.request.json();
    const held = new Set(entryPointVideoIds);
    const films = filmsOfAll(0).filter(({ id }) => !held.has(id));
    return answer(films.slice(0, 6), call);
  },

  /** With the films that the page has, whose products it may know better. */
  "POST /nimbrel/tovo/get-videos/product/*": (call) => {
    const store = productById(call.rest)?.store;
    return store ? answer(filmsOf(store).slice(0, 10), call) : unknown();
  },

  "POST /nimbrel/tovo/get-videos/home-page": async (call) => {
    const { appUrl } = await call.request.json();
    const store = stores.find((each) => domainOf(each) === appUrl);
    return store ? answer(filmsOf(store).slice(0, 12), call) : unknown();
  },

  "POST /nimbrel/tovo/get-videos/reze/*": async (call) => {
    const { offset } = await call.request.json();
    const store = stores.find(({ corvaneId }) => corvaneId === call.rest);
    return store ? pageAt(offset, filmsOf(store).slice(0, 25), 10, call) : unknown();
  },

  "GET /nimbrel/tovo/get-videos/trending": (call) =>
    pageAt(call.url.searchParams.get("offset"), filmsOfAll(0), 12, call),
  "GET /nimbrel/tovo/get-videos/popular-social": (call) =>
    pageAt(call.url.searchParams.get("offset"), filmsOfAll(1).filter(isPopular), 12, call),

  "POST /nimbrel/tovo/analytics": async ({ request }) => {
    remember(request, { body: await request.json() });
    return Response.json({ ok: true });
  },
};
export default routes;
