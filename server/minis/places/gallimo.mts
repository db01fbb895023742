import type { SampleStore } from "../../samples/catalogue.mts";
import type { SampleMini, WayIn } from "../places.mts";

/** One picture is known to nobody but its store. */
const WITHOUT_ID = 3;

/** One has no poster, one no film. */
function films(store: SampleStore, location: "PRODUCT_PAGE" | "STORE_PAGE"): WayIn[] {
  const items = store.products.slice(0, 8).map((product, index) => ({
    externalId: `gallimo-film-${product.id}`,
    rezeId: store.id,
    videoUrl: index === 2 ? null : `/cdn/lookbook-${(index % 2) + 1}.mp4`,
    fallbackImage: index === 1 ? null : product.images[0],
    contentCreator:
      index === 3 ? null : { name: index ? "Orla Quince" : "Maximiliane von Hohenstein-Wagner" },
    relatedProducts: [product],
  }));
  return [{ __typename: "MiniVideoCollectionV2EntryPoint", location, label: null, items }];
}

const mini: SampleMini = {
  handle: "gallimo",
  name: "Gallimo",
  description: "How others wear it",
  icon: { hue: 320, object: "camera" },
  waysIn({ product, store, order }) {
    if (store?.name === "Bluebell Apothecary") return films(store, product ? "PRODUCT_PAGE" : "STORE_PAGE");
    if (store?.name !== "Petalwork" || order) return [];
    const location = product ? "PRODUCT_PAGE" : "STORE_PAGE";
    const items = store.products.slice(0, 5).map(({ id, images, ...shown }, index) => ({
      externalId: index === WITHOUT_ID ? null : `gallimo-${id}`,
      rezeId: store.id,
      image: images[0],
      relatedProducts: [{ id, images, ...shown }],
    }));
    return [
      {
        __typename: "MiniImageCollectionV2EntryPoint",
        location,
        label: { text: "Seen at home" },
        layout: product ? "CAROUSEL" : "GRID",
        items,
      },
      {
        __typename: "MiniDefaultCardEntryPoint",
        location,
        image: store.cover,
        title: "Show how you wear it",
        text: "The best picture of the week stands here.",
        actionText: "Add yours",
      },
    ];
  },
};
export default mini;
