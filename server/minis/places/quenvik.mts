import type { SampleMini } from "../places.mts";

const mini: SampleMini = {
  handle: "quenvik",
  name: "Quenvik",
  description: "Sets of your own choice",
  icon: { hue: 176, object: "puzzle" },
};
export default mini;
