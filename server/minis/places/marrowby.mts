import type { SampleStore } from "../../samples/catalogue.mts";
import { pictureItems, placeOf } from "../collections.mts";
import type { SampleMini } from "../places.mts";

export const feedOf = ({ handle }: SampleStore) => `feed-${handle}`;
export const postIdOf = ({ id }: { id: string }) => `marrowby-${id}`;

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
          index === WITHOUT_ID ? null : postIdOf({ id }),
        ),
      },
    ];
  },
  // The partner's newer settings stand in another namespace, which this store doesn't have.
  metafields: (store) => ({
    marrowby: {
      extension: JSON.stringify({
        feed_id: feedOf(store),
        title: "Seen at home",
        handle: `@${store.handle}`,
      }),
      product_header_title_override: "At home with others",
    },
  }),
};
export default mini;
