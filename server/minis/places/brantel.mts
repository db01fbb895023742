import type { SampleMini } from "../places.mts";

const mini: SampleMini = {
  handle: "brantel",
  name: "Brantel Bundle Kit",
  description: "Bundles to fill as you like",
  icon: { hue: 96, object: "basket" },
};
export default mini;
