import type { SampleMini } from "../places.mts";

const mini: SampleMini = {
  handle: "wardly",
  name: "Wardly",
  description: "What you wore, day by day",
  icon: { hue: 210, object: "dress" },
  isListed: true,
};
export default mini;
