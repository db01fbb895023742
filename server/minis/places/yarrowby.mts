import type { SampleMini } from "../places.mts";

const mini: SampleMini = {
  handle: "yarrowby",
  name: "Yarrowby",
  description: "Shows with something to buy",
  icon: { hue: 20, object: "camera" },
  waysIn: ({ product, store, order }) =>
    store?.name === "Velvet Meridian" && !order
      ? [
          {
            __typename: "MiniEventCardV2EntryPoint",
            location: product ? "PRODUCT_PAGE" : "STORE_PAGE",
            title: "Live on Friday: the winter gowns",
            notificationTopic: "live-show",
            scopedEntity: `gid://corvane/Reze/${store.corvaneId}`,
          },
        ]
      : [],
};
export default mini;
