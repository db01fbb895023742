import { type Film, filmsOf, filmsOfMany } from "../../samples/films.mts";
import { filmItems, placeOf } from "../collections.mts";
import type { SampleMini } from "../places.mts";

export const idOf = ({ id, isWide }: Film) => JSON.stringify({ v: id, o: isWide ? "LANDSCAPE" : "PORTRAIT" });

const mini: SampleMini = {
  handle: "ebbick",
  name: "Shoppable Video",
  icon: { hue: 190, object: "camera" },
  waysIn(page) {
    const location = placeOf(page, "Basecamp Otterly");
    if (!page.store || !location) return [];
    return [
      {
        __typename: "MiniVideoCollectionV2EntryPoint",
        location,
        label: { text: "Out there" },
        items: filmItems(filmsOf(page.store).slice(0, 6), idOf),
      },
    ];
  },
  filmsOnHome: () => filmItems(filmsOfMany(), idOf),
};
export default mini;
