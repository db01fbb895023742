import { optionNames, valuesOf } from "../../answers/productPage.mts";
import { stockOf } from "../../carts.mts";
import { priceFor } from "../../currencies.mts";
import { favoriteVariantIds } from "../../productLists.mts";
import { productById, type SampleProduct } from "../../samples/catalogue.mts";
import type { User } from "../../sessions.mts";
import type { SampleMini } from "../places.mts";
import { withOptions } from "../specialProducts.mts";
import { discounts } from "../velmoraBundles.mts";

/** By the product whose page shows it: what goes with it. */
const bundles: Record<string, string[]> = { "100307": ["100301", "100302", "100306", "100308"] };

function answerProduct(user: User, sample: SampleProduct) {
  const product = withOptions(sample);
  const saved = favoriteVariantIds(user);
  const variants = product.variants.map((variant) => ({
    id: `gid://corvane/ProductVariant/${variant.id}`,
    title: variant.title,
    availableForSale: variant.availableForSale,
    quantityAvailable: stockOf(variant),
    selectedOptions: variant.selectedOptions,
    price: priceFor(user, variant.price),
    compareAtPrice: variant.compareAtPrice && priceFor(user, variant.compareAtPrice),
    image: { url: (variant.image ?? product.images[0])?.url },
    isFavorited: saved.includes(variant.id),
  }));
  return {
    id: `gid://corvane/Product/${product.id}`,
    title: product.title,
    options: optionNames(product).map((name) => ({ name, values: valuesOf(product, name) })),
    variants: { edges: variants.map((node) => ({ node })) },
  };
}

const mini: SampleMini = {
  handle: "velmora-pages",
  name: "Velmora Pages",
  description: "More together, for less",
  icon: { hue: 12, object: "ribbon" },
  blocks({ user, product, store }) {
    const bundled = (bundles[product?.id ?? ""] ?? []).flatMap((id) => productById(id) ?? []);
    if (!product || !store || !bundled.length) return {};
    return {
      "tovo.product.variants.render-before": {
        product: {
          availableForSale: product.variants.some(({ availableForSale }) => availableForSale),
          velmoraBundleProducts: {
            references: { nodes: bundled.map((each) => answerProduct(user, each)) },
          },
          velmoraBundleConfig: {
            value: JSON.stringify({
              dsts: discounts,
              prts: bundled.map(({ id, variants }) => ({
                i: Number(id),
                // The smallest size isn't made for it.
                vrts: variants.slice(variants.length > 1 ? 1 : 0).map((variant) => Number(variant.id)),
              })),
            }),
          },
        },
        reze: { id: `gid://corvane/Reze/${store.corvaneId}` },
      },
    };
  },
};
export default mini;
