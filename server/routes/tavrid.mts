// Tavrid's films: the playlist of a store, the films with a product, and a feed of many stores.
import { filmsWith, idsOf } from "../minis/places/tavrid.mts";
import { type Call, type Routes, refuse } from "../routes.mts";
import { productById, stores } from "../samples/catalogue.mts";
import { type Film, filmsOf, filmsOfMany } from "../samples/films.mts";

const feed = () => filmsOfMany().flatMap(({ store }) => filmsOf(store).slice(0, 3));

/** Cursors are paths below the partner's address. */
function pageOf(films: Film[], { url }: Call) {
  const [start, size] = ["start", "page_size"].map((name) => Number(url.searchParams.get(name)));
  const end = (start ?? 0) + (size || 10);
  const path = url.pathname.replace("/tavrid", "");
  return { films: films.slice(start, end), next: end < films.length ? `${path}?start=${end}` : undefined };
}

const playlistPage = (call: Call) => {
  const id = call.rest.replace(/\/feeds$/, "");
  const store = stores.find((each) => idsOf(each).playlist === id);
  if (!store) return refuse(404, "There is no such playlist.");
  const { films, next } = pageOf(filmsOf(store).slice(0, 27), call);
  const videos = films.map((film) => ({ video: { ...videoOf(film, call), id: film.id } }));
  return Response.json({ feed_items: videos, next_page: next });
};

const routes: Routes = {
  "POST /tavrid/embed/v2/playlists/*": playlistPage,
  "GET /tavrid/embed/v2/playlists/*": playlistPage,

  "GET /tavrid/api/tovo_mini/products/*": (call) => {
    const product = productById(call.rest.replace(/^t(\d+)\/videos$/, "$1"));
    if (!product) return refuse(404, "There is no such product.");
    return videosPage(filmsWith(product), call);
  },

  "GET /tavrid/api/tovo_mini/home_feed/videos": (call) => videosPage(feed(), call),
};
export default routes;

function videosPage(all: Film[], call: Call) {
  const { films, next } = pageOf(all, call);
  const page_size = call.url.searchParams.get("page_size");
  return Response.json({
    videos: films.map((film) => ({ ...videoOf(film, call), encoded_id: film.id })),
    paging: { next: next && `${next}&page_size=${page_size}` },
  });
}

function videoOf({ video, poster, products, store }: Film, { url }: Call) {
  const { business, channel, playlist, vendor } = idsOf(store);
  const download_url = url.origin + video;
  const still = poster && url.origin + poster.url;
  return {
    download_url,
    thumbnail_url: still,
    video_posters: still ? [{ video_poster_type: "static", url: still }] : [],
    products: products.map(({ id }) => ({ product_ext_id: id, vendor_id: vendor })),
    playlist_id: playlist,
    creator: { business_id: business, encoded_id: channel },
    ext_corvane: { reze_id: store.corvaneId, video_url: download_url, thumbnail_url: still },
  };
}
