import type { SampleMini } from "../places.mts";

const mini: SampleMini = {
  handle: "caldrin-quiz",
  name: "Tovo Quiz",
  description: "Take our quiz for a guided shopping journey and discover the right products for you!",
  partnerName: "Caldrin",
  icon: { hue: 24, object: "dice" },
  waysIn: ({ product, store, order }) =>
    store?.name === "Wayfern Goods" && !product && !order
      ? [
          {
            __typename: "MiniDefaultCardEntryPoint",
            location: "STORE_PAGE",
            image: store.cover,
            title: "Which one is yours?",
            text: "A few questions, and you know.",
            actionText: "Take the quiz",
          },
        ]
      : [],
};
export default mini;
