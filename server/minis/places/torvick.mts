import type { SampleMini } from "../places.mts";

const enabled = { value: "true" };

const mini: SampleMini = {
  handle: "torvick",
  name: "Torvick Virtual Try On",
  description: "See it on yourself before you buy it",
  icon: { hue: 268, object: "dress" },
  blocks({ product, store, order }) {
    if (!product || order || store?.category !== "Clothing") return {};
    const pictureOf = (picture = product.images[0]) => picture && { url: picture.url };
    return {
      "tovo.product.variants.render-before": {
        product: {
          id: `gid://corvane/Product/${product.id}`,
          title: product.title,
          featuredImage: pictureOf(),
          variants: {
            nodes: product.variants.map(({ id, image }) => ({
              id: `gid://corvane/ProductVariant/${id}`,
              image: pictureOf(image),
            })),
          },
          miniEnabled: enabled,
        },
        reze: { mycorvaneDomain: { host: `${store.handle}.mycorvane.example` }, miniEnabled: enabled },
      },
    };
  },
};
export default mini;
