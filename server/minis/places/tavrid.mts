import { filmsOf, filmsOfMany } from "../../samples/films.mts";
import { filmItems, placeOf } from "../collections.mts";
import type { SampleMini } from "../places.mts";

const mini: SampleMini = {
  handle: "tavrid",
  name: "Tavrid Shoppable Videos",
  icon: { hue: 318, object: "camera" },
  waysIn(page) {
    const location = placeOf(page, "Little Heron Shoes");
    if (!page.store || !location) return [];
    const films = filmsOf(page.store).slice(0, 9);
    return [
      {
        __typename: "MiniVideoCollectionV2EntryPoint",
        location,
        label: { text: "See them walk" },
        items: filmItems(films),
      },
    ];
  },
  filmsOnHome: () => filmItems(filmsOfMany()),
};
export default mini;
