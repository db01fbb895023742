import type { SampleMini } from "../places.mts";

const mini: SampleMini = {
  handle: "voxiban",
  name: "Voxiban",
  description: "Hear about products you like",
  icon: { hue: 28, object: "microphone" },
  isListed: true,
};
export default mini;
