import { filmsOf, filmsOfMany } from "../../samples/films.mts";
import { filmItems, pictureItems, placeOf } from "../collections.mts";
import type { SampleMini } from "../places.mts";

const mini: SampleMini = {
  handle: "instagram-reze-by-bretlow",
  name: "Instagram, TikTok & UGC",
  icon: { hue: 132, object: "camera" },
  waysIn(page) {
    const location = placeOf(page, "Fernhollow Nursery");
    if (!page.store || !location) return [];
    return [
      {
        __typename: "MiniImageCollectionV2EntryPoint",
        location,
        label: { text: "Your green corners" },
        layout: page.product ? "CAROUSEL" : "GRID",
        items: pictureItems(page.store.products.slice(0, 5), ({ id }) => id),
      },
      {
        __typename: "MiniVideoCollectionV2EntryPoint",
        location,
        label: { text: "Watch them grow" },
        items: filmItems(filmsOf(page.store).slice(0, 6)),
      },
    ];
  },
  filmsOnHome: () => filmItems(filmsOfMany()),
};
export default mini;
