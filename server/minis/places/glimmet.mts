import type { SampleMini } from "../places.mts";

const mini: SampleMini = {
  handle: "glimmet",
  name: "Glimmet",
  description: "What your skin would like",
  icon: { hue: 350, object: "lotion" },
  isListed: true,
  preview: true,
};
export default mini;
