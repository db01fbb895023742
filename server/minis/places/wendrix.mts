import { filmsOf } from "../../samples/films.mts";
import { filmItems, placeOf } from "../collections.mts";
import type { SampleMini } from "../places.mts";

const mini: SampleMini = {
  handle: "wendrix",
  name: "Shoppable Videos",
  icon: { hue: 88, object: "camera" },
  waysIn: (page) =>
    page.store && placeOf(page, "Trailhare") === "STORE_PAGE"
      ? [
          {
            __typename: "MiniVideoCollectionEntryPoint",
            location: "STORE_PAGE",
            label: { text: "On the trail" },
            items: filmItems(filmsOf(page.store).slice(0, 6)),
          },
        ]
      : [],
};
export default mini;
