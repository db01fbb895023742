import type { BeaconScanner } from "./types";

/** Browsers hear no beacons. */
export const beaconScanner: BeaconScanner | undefined = undefined;
