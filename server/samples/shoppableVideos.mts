import type { SampleStore } from "./catalogue.mts";

/** Short films of stores, for an action of the kind `RezeVideoCollection`. */
export const shoppableVideosOf = (stores: readonly SampleStore[]) =>
  stores.map((store) => ({
    id: `video-${store.id}`,
    videoUrl: store.category === "Shoes" ? "/cdn/lookbook-1.mp4" : "/cdn/lookbook-2.mp4",
    previewImage: store.products[0]?.images[0],
    source: "merchant",
    quality: "sd",
    reze: store,
    products: store.products.slice(0, 4),
  }));
