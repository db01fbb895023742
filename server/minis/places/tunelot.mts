import type { SampleMini } from "../places.mts";

const mini: SampleMini = {
  handle: "tunelot",
  name: "Tunelot",
  description: "Get your merch playlist",
  icon: { hue: 268, object: "radio" },
  isListed: true,
};
export default mini;
