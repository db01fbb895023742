// Bretlow: posts of a store from Instagram, and what shoppers press on them.

import { remember } from "../received.mts";
import type { Routes } from "../routes.mts";
import { type SampleStore, stores } from "../samples/catalogue.mts";
import { filmsOf } from "../samples/films.mts";

const storeOf = (profile: string | null) => stores.find(({ handle }) => profile === `corvane--${handle}`);

/** Instagram's addresses end with the hour at which they run out. */
const PAST = "oe=5F5E1000";

const routes: Routes = {
  "GET /bretlow/items": ({ url }) => {
    const store = storeOf(url.searchParams.get("profile"));
    if (!store) return Response.json({ status: "not_found", message: "There is no such profile." });
    const product = url.searchParams.get("product_id");
    const items = postsOf(store, url.origin).filter(
      ({ hotspots }) => !product || hotspots.some(({ product_id }) => product_id === product),
    );
    return Response.json({ user: { username: store.handle }, items });
  },

  "POST /bretlow/widgets/beacon/*": async ({ request }) => {
    remember(request, { body: await request.json() });
    return Response.json({ status: "ok" });
  },
};
export default routes;

/** The ids are numbers, as the partner sends them. */
function postsOf(store: SampleStore, origin: string) {
  const films = filmsOf(store)
    .slice(0, 12)
    .map(({ id, video, poster, products, isWide }, index) => ({
      id: Number(id),
      video: true,
      picture: poster,
      width: isWide ? 640 : 360,
      height: isWide ? 360 : 640,
      products,
      ig_video: `${origin}/cdn/gone.mp4?${PAST}`,
      cf_video: index < 6 ? null : origin + video,
    }));
  const photos = store.products.slice(0, 10).map((product) => ({
    id: Number(product.id),
    video: false,
    picture: product.images[1],
    width: 1080,
    height: 1080,
    products: [product],
  }));
  return [...photos, ...films].map(({ picture, width, height, products, ...post }, index) => {
    const isRepost = index % 3 === 1;
    return {
      ...post,
      reze_id: `gid://corvane/Reze/${store.corvaneId}`,
      caption_text: products[0] ? `${products[0].title}. ${products[0].description}` : "",
      standard_image_url: picture && origin + picture.url,
      standard_image_width: width,
      standard_image_height: height,
      repost: isRepost,
      repost_username: isRepost ? "greenwindowsill" : null,
      repost_avatar: isRepost && picture ? origin + picture.url : null,
      hotspots: products.map((product, place) => ({
        id: 10 * post.id + place,
        top_percent: 40 + 20 * place,
        left_percent: 30 + 20 * place,
        product_id: product.id,
      })),
    };
  });
}
