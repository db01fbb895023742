import type { SampleMini } from "../places.mts";

const mini: SampleMini = {
  handle: "velmora-pages",
  name: "Velmora Pages",
  description: "More together, for less",
  icon: { hue: 12, object: "ribbon" },
};
export default mini;
