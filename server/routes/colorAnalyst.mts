// Finds the colours that suit somebody on a photo, and products in them.
import type { Call, Routes } from "../routes.mts";
import { products, type SampleProduct } from "../samples/catalogue.mts";
import { rgbFromHex } from "../samples/colors.mts";
import { numberFrom } from "../samples/seeded.mts";
import { runState } from "../state.mts";

/** Each with a colour that is typical of it. */
const palettes: Record<string, string> = {
  "deep-winter": "#c9b8e8",
  "cool-winter": "#b8c4ee",
  "bright-winter": "#eeb8dc",
  "bright-spring": "#c2eeb8",
  "light-spring": "#eeddb8",
  "warm-spring": "#eec8b8",
  "cool-summer": "#b8dcee",
  "light-summer": "#b8eee8",
  "soft-summer": "#dcb8ee",
  "warm-autumn": "#eed2b8",
  "deep-autumn": "#eebcb8",
  "soft-autumn": "#dceeb8",
};
const ids = Object.keys(palettes);

const WAITS = 2;
/** How often was asked about a photo. */
const asked = runState("palettes", () => new Map<string, number>());

const routes: Routes = {
  "POST /minis/color_analyst/generate_palette": async ({ request }) => {
    const [photo] = (await request.json()).resource_urls ?? [];
    if (typeof photo !== "string") return Response.json({ message: "There is no photo." }, { status: 422 });
    const times = asked().get(photo) ?? 0;
    asked().set(photo, times + 1);
    if (times < WAITS) return Response.json({ message: "Still generating the palette" });
    const [variation, season] = (ids[numberFrom(photo) % ids.length] as string).split("-");
    return Response.json({
      message: "Palette generated",
      recommended_season_palette: { variation, season },
    });
  },

  /** `?palette=deep-winter` */
  "GET /minis/color_analyst/palette_products": (call) => {
    const color = palettes[call.url.searchParams.get("palette") ?? ""];
    if (!color) return Response.json({ message: "There is no such palette." }, { status: 404 });
    const found = worn
      .map((product) => ({ product, distance: distance(product.images[0]?.dominantColor ?? "", color) }))
      .sort((a, b) => a.distance - b.distance)
      .slice(0, 10)
      .map(({ product }) => recordOf(product, call));
    // Some stores have pictures that move.
    const moving = { url: new URL("/cdn/sunrise.gif", call.url).href };
    return Response.json({
      products: found.map((record, index) => (index === 3 ? { ...record, featuredImage: moving } : record)),
    });
  },
};
export default routes;

const worn = products.filter(({ category }) => ["Clothing", "Shoes", "Jewelry", "Beauty"].includes(category));

function distance(color: string, other: string) {
  const [a, b] = [rgbFromHex(color), rgbFromHex(other)];
  return Math.hypot(...a.map((part, index) => part - (b[index] ?? 0)));
}

/** As minis know products. */
function recordOf(
  { id, title, price, compareAtPrice, images, variants, store, ...product }: SampleProduct,
  call: Call,
) {
  const featuredImage = images[0] && { url: new URL(images[0].url, call.url).href, altText: title };
  const [variant] = variants;
  return {
    id: `gid://corvane/Product/${id}`,
    title,
    featuredImage,
    price,
    compareAtPrice,
    defaultVariantId: `gid://corvane/ProductVariant/${variant?.id}`,
    defaultVariant: { id: `gid://corvane/ProductVariant/${variant?.id}`, image: featuredImage },
    reze: { id: `gid://corvane/Reze/${store.id}`, name: store.name },
    isFavorited: false,
    reviewAnalytics: { averageRating: product.rating, reviewCount: product.reviewCount },
  };
}
