import { filmsOf } from "../../samples/films.mts";
import { domainOf, rezeGid } from "../collections.mts";
import type { SampleMini } from "../places.mts";

const pictures = {
  "Bluebell Apothecary": { feedType: "VIDEO", title: "Seen on our shelves" },
  Petalwork: { feedType: "IMAGE", layout: "GRID", title: "Seen in your bathrooms" },
};

const mini: SampleMini = {
  handle: "gallimo",
  name: "Gallimo - Instagram Feed",
  icon: { hue: 320, object: "camera" },
  blocks({ product, store, order }) {
    if (!store || product || order) return {};
    const settings = Object.entries(pictures).find(([name]) => name === store.name)?.[1];
    if (!settings) return {};
    const items = filmsOf(store)
      .slice(0, 6)
      .map(({ id, video, poster }) => ({ id, imageURL: poster?.url, videoURL: video }));
    return {
      "tovo.store.block.render": {
        reze: {
          id: rezeGid(store),
          mycorvaneDomain: { host: domainOf(store) },
          metafield: { value: JSON.stringify({ ...settings, items }) },
        },
      },
    };
  },
};
export default mini;
