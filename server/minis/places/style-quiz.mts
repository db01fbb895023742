import type { SampleMini } from "../places.mts";

const mini: SampleMini = {
  handle: "style-quiz",
  name: "Style quiz",
  description: "Five questions, and a look that is yours",
  partnerName: "Fenwick Parlour",
  icon: { hue: 280, object: "dice" },
  isListed: true,
  isWeb: true,
  permissions: ["CAMERA"],
  scopes: ["PROFILE", "ORDERS"],
  platformVersion: "0.8",
};
export default mini;
