import type { SampleStore } from "../../samples/catalogue.mts";
import { filmsOf } from "../../samples/films.mts";
import { domainOf, rezeGid } from "../collections.mts";
import type { SampleMini } from "../places.mts";

const blocks: { [storeName: string]: { feedType: string; layout?: string; title: string } } = {
  "Bluebell Apothecary": { feedType: "VIDEO", title: "Seen on your shelves" },
  Petalwork: { feedType: "IMAGE", layout: "GRID", title: "Seen in your bathrooms" },
};
export const feedTypeOf = ({ name }: SampleStore) => blocks[name]?.feedType;

const mini: SampleMini = {
  handle: "gallimo",
  name: "Gallimo - Instagram Feed",
  icon: { hue: 320, object: "camera" },
  blocks({ product, store, order }) {
    const settings = store && blocks[store.name];
    if (!settings || product || order) return {};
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
