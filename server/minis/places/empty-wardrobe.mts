import type { SampleMini } from "../places.mts";

/** Has a bundle without a page. */
const mini: SampleMini = { handle: "empty-wardrobe", name: "Empty wardrobe", isWeb: true };
export default mini;
