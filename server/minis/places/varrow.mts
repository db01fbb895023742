import { filmsOf } from "../../samples/films.mts";
import { filmItems, placeOf } from "../collections.mts";
import type { SampleMini } from "../places.mts";

const mini: SampleMini = {
  handle: "varrow",
  name: "Varrow Shoppable Video & UGC",
  icon: { hue: 246, object: "camera" },
  waysIn(page) {
    const location = placeOf(page, "Lune and Lark");
    if (!page.store || !location) return [];
    return [
      {
        __typename: "MiniVideoCollectionV2EntryPoint",
        location,
        label: { text: "Worn by you" },
        items: filmItems(filmsOf(page.store).slice(0, 6)),
      },
    ];
  },
};
export default mini;
