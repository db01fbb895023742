import type { SampleStore } from "./catalogue.mts";

const FILMS = 2;

/** Short films of stores, for an action of the kind `RezeVideoCollection`. */
export const shoppableVideosOf = (stores: readonly SampleStore[]) =>
  stores.map((store, index) => ({
    id: `video-${store.id}`,
    videoUrl: `/cdn/lookbook-${(index % FILMS) + 1}.mp4`,
    previewImage: store.products[0]?.images[0],
    source: "merchant",
    quality: "sd",
    reze: store,
    products: store.products.slice(0, 4),
  }));
