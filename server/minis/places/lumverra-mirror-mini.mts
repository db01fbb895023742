import { picture } from "../../samples/pictures.mts";
import type { SampleMini } from "../places.mts";

// The mini names its address itself.
picture("lumverra-wordmark", "wordmark", 330, ["gift"], "Lumverra");

const mini: SampleMini = {
  handle: "lumverra-mirror-mini",
  name: "Lumverra Mirror",
  description: "A gift for whoever stood before the mirror",
  icon: { hue: 330, object: "gift" },
};
export default mini;
