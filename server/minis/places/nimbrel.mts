import { filmsOf, filmsOfMany } from "../../samples/films.mts";
import { filmItems, placeOf } from "../collections.mts";
import type { SampleMini } from "../places.mts";

const mini: SampleMini = {
  handle: "nimbrel",
  name: "Shoppable Videos",
  icon: { hue: 92, object: "camera" },
  waysIn(page) {
    const location = placeOf(page, "Moss & Marigold");
    if (!page.store || !location) return [];
    return [
      {
        __typename: "MiniVideoCollectionEntryPoint",
        location,
        label: { text: "Colors in motion" },
        items: filmItems(filmsOf(page.store).slice(0, 6)),
      },
    ];
  },
  filmsOnHome: () => filmItems(filmsOfMany(), ({ id, store }) => `${id};${store.corvaneId}`),
};
export default mini;
