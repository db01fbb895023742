import type { SampleStore } from "../../samples/catalogue.mts";
import { pictureItems, placeOf } from "../collections.mts";
import type { SampleMini } from "../places.mts";

/** By which Kelvane knows who asks for a store's album. */
export const albumKeyOf = ({ handle }: SampleStore) => `key-${handle}`;

const mini: SampleMini = {
  handle: "tressik",
  name: "Tressik",
  icon: { hue: 40, object: "camera" },
  waysIn: (page) =>
    page.store && placeOf(page, "Clay Sparrow") === "STORE_PAGE"
      ? [
          {
            __typename: "MiniImageCollectionEntryPoint",
            location: "STORE_PAGE",
            label: { text: "On your tables" },
            layout: "GRID",
            items: pictureItems(page.store.products.slice(0, 6), ({ store }, index) =>
              JSON.stringify({ apiKey: albumKeyOf(store), albumPhotoId: index + 1 }),
            ),
          },
        ]
      : [],
};
export default mini;
