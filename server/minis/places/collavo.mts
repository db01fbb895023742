import type { SampleMini } from "../places.mts";

const mini: SampleMini = {
  handle: "collavo",
  name: "Collavo",
  description: "Create, share, and reze boards",
  icon: { hue: 252, object: "paintPalette" },
  isListed: true,
};
export default mini;
