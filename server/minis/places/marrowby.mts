import { pictureItems, placeOf } from "../collections.mts";
import type { SampleMini } from "../places.mts";

/** One picture is known to nobody but its store. */
const WITHOUT_ID = 3;

const mini: SampleMini = {
  handle: "marrowby",
  name: "Shoppable Instagram",
  icon: { hue: 206, object: "camera" },
  waysIn(page) {
    const location = placeOf(page, "Studio Kestrelby");
    if (!page.store || !location) return [];
    return [
      {
        __typename: "MiniImageCollectionV2EntryPoint",
        location,
        label: { text: "Seen at home" },
        layout: page.product ? "CAROUSEL" : "GRID",
        items: pictureItems(page.store.products.slice(0, 5), ({ id }, index) =>
          index === WITHOUT_ID ? null : `marrowby-${id}`,
        ),
      },
    ];
  },
};
export default mini;
