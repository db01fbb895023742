import type { SampleMini } from "../places.mts";

const mini: SampleMini = {
  handle: "lumverra-mirror-mini",
  name: "Lumverra Mirror",
  description: "A gift for whoever stood before the mirror",
  icon: { hue: 330, object: "gift" },
};
export default mini;
