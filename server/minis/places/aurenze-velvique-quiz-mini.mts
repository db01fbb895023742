import type { SampleMini } from "../places.mts";

const mini: SampleMini = {
  handle: "aurenze-velvique-quiz-mini",
  name: "Velvique Quiz",
  description: "Three questions, and the gloss that suits you",
  icon: { hue: 346, object: "lipstick" },
  waysIn: ({ product, store, order }) =>
    store?.name === "Aurenze Beauty" && !product && !order
      ? [
          {
            __typename: "MiniDefaultCardEntryPoint",
            location: "STORE_PAGE",
            image: store.cover,
            title: "Find your gloss",
            text: "Three questions, and you know which one suits you.",
            actionText: "Take the quiz",
          },
        ]
      : [],
  blocks: ({ product, store, order }) =>
    store?.name === "Aurenze Beauty" && !product && !order ? { "tovo.store.block.render": {} } : {},
};
export default mini;
