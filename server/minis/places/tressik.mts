import { pictureItems, placeOf } from "../collections.mts";
import type { SampleMini } from "../places.mts";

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
            items: pictureItems(page.store.products.slice(0, 6), (_, index) =>
              JSON.stringify({ apiKey: "clay-sparrow", albumPhotoId: index + 1 }),
            ),
          },
        ]
      : [],
};
export default mini;
