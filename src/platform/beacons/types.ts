/** As the phone describes it. Only the server reads it. */
export type Beacon = Record<string, unknown>;

interface Scan {
  beaconUuids: readonly string[];
  /** Called with the beacons that are heard, again and again; there can be none. */
  onDetected: (beacons: readonly Beacon[]) => void;
}

export interface BeaconScanner {
  /** Without the owner's permission nothing is heard. */
  askForPermissions: () => Promise<void>;
  /** Gives back the function that ends all scans. */
  start: (scan: Scan) => () => void;
}
