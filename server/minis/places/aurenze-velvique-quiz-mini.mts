import type { ObjectName } from "../../samples/objects.mts";
import { picture } from "../../samples/pictures.mts";
import type { SampleMini } from "../places.mts";

// The mini names their addresses itself.
const backdrops: [name: string, hue: number, objects: ObjectName[]][] = [
  ["start", 346, ["lipstick", "mirror", "blossom"]],
  ["question-1", 12, ["sun", "sunglasses", "lipstick"]],
  ["question-2", 290, ["moon", "star", "mirror"]],
  ["question-3", 336, ["lipstick", "gem", "nailPolish"]],
  ["consent", 24, ["blossom", "ribbon", "lipstick"]],
  ["results", 318, ["lipstick", "star", "gem"]],
];
for (const [name, hue, objects] of backdrops) picture(`velvique-${name}`, "backdrop", hue, objects, "");

const shades: [name: string, hue: number, object: ObjectName][] = [
  ["ember", 12, "fire"],
  ["petal", 338, "blossom"],
  ["honey", 36, "honey"],
  ["plum", 300, "gem"],
  ["dusk", 250, "moon"],
  ["all", 346, "nailPolish"],
];
for (const [name, hue, object] of shades) picture(`velvique-${name}`, "stage", hue, ["lipstick", object], "");
picture("velvique-quiz", "tile", 346, ["lipstick"], "");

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
