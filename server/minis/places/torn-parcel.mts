import type { SampleMini } from "../places.mts";

/** Somebody has opened it on its way. */
const mini: SampleMini = { handle: "torn-parcel", name: "Torn parcel", isWeb: true, isDamaged: true };
export default mini;
