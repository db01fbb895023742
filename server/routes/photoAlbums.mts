// Photos of shoppers with the products on them: Marrowby's feeds, and Kelvane's albums for Tressik.
import { feedOf, postIdOf } from "../minis/places/marrowby.mts";
import { albumKeyOf } from "../minis/places/tressik.mts";
import { type Call, type Routes, refuse } from "../routes.mts";
import { type SampleStore, stores } from "../samples/catalogue.mts";

const PHOTOS = 25;

/** The first mark is on what the photo shows, the others are at all edges. */
const places = [
  [0.45, 0.5],
  [0.88, 0.05],
  [0.9, 0.88],
  [0.03, 0.9],
  [0.02, 0.03],
];

const pageOf = <Item,>(items: Item[], { url }: Call) => {
  const [page, size] = ["page", "per_page"].map((name) => Number(url.searchParams.get(name)));
  const end = (page || 1) * (size || 10);
  return items.slice(end - (size || 10), end);
};

const routes: Routes = {
  /** The post that `first` names comes first. */
  "GET /marrowby/feeds/*": (call) => {
    const store = stores.find((each) => feedOf(each) === call.rest.replace(/\/posts$/, ""));
    if (!store) return refuse(404, "There is no such feed.");
    const first = call.url.searchParams.get("first");
    const posts = postsOf(store, call.url.origin);
    const sorted = [...posts.filter(({ id }) => id === first), ...posts.filter(({ id }) => id !== first)];
    return Response.json({ posts: pageOf(sorted, call) });
  },

  "GET /kelvane/api/v2/media/*": (call) => {
    const photo = albumOf(call)?.find(({ id }) => id === Number(call.rest));
    return photo ? Response.json({ data: photo }) : refusalOf(call);
  },
  "GET /kelvane/api/v2/albums/*": (call) => {
    const album = albumOf(call);
    return album ? Response.json({ data: pageOf(album, call) }) : refusalOf(call);
  },
};
export default routes;

const postsOf = (store: SampleStore, origin: string) =>
  Array.from({ length: PHOTOS }, (_, index) => {
    const { products } = store;
    const shown = products[index % products.length];
    const others = places.slice(0, 1 + (index % places.length));
    return {
      id: index < products.length && shown ? postIdOf(shown) : `marrowby-more-${index}`,
      main_image_url: index === 7 ? `${origin}/cdn/gone` : origin + shown?.images[1]?.url,
      links: others.map(([relative_x, relative_y], place) => ({
        id: 100 * index + place,
        relative_x,
        relative_y,
        // One mark is of something that the store doesn't sell.
        product: { remote_id: index === 2 && !place ? "" : products[(index + place) % products.length]?.id },
      })),
    };
  });

const storeOf = ({ url }: Call) =>
  stores.find((store) => albumKeyOf(store) === url.searchParams.get("api_key"));

function albumOf(call: Call) {
  const store = storeOf(call);
  return (
    store &&
    Array.from({ length: PHOTOS }, (_, index) => {
      const { products } = store;
      const tagged = Array.from(
        { length: 1 + (index % 4) },
        (_, place) => products[(index + place) % products.length],
      );
      return {
        id: index + 1,
        album_id: 1,
        album_photo_id: 5000 + index,
        products: tagged.map((product, place) => ({ native_product_id: place === 3 ? null : product?.id })),
        tressik_cdn_photos: {
          square_medium_url: `${call.url.origin}${products[index % products.length]?.images[1]?.url}`,
        },
      };
    })
  );
}

const refusalOf = (call: Call) =>
  storeOf(call) ? refuse(404, "There is no such photo.") : refuse(401, "The key is wrong.");
