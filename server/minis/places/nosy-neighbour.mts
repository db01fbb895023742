import type { SampleMini } from "../places.mts";

/** Wants all there is, and gets nothing. */
const mini: SampleMini = {
  handle: "nosy-neighbour",
  name: "Nosy neighbor",
  icon: { hue: 80, object: "telescope" },
  isWeb: true,
  scopes: ["OPENID", "PROFILE", "ORDERS", "SHOPS_FOLLOWS_READ", "PRODUCT_LIST_READ"],
  isRefused: true,
};
export default mini;
