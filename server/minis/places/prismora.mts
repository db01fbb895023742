import type { SampleMini } from "../places.mts";

const mini: SampleMini = {
  handle: "prismora",
  name: "Prismora",
  description: "Find the colors that suit you",
  icon: { hue: 34, object: "rainbow" },
  isListed: true,
};
export default mini;
