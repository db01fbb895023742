import { CachedAsyncStorage } from "@/core/storage/CachedAsyncStorage";
import { ASYNC_STORAGE_KEYS } from "@/core/storage/keys";
import type { GeoGateChallenge } from "@/features/product/drops/challenges";
import { beaconScanner } from "@/platform/beacons";
import type { Beacon } from "@/platform/beacons/types";

export type BeaconsToMonitor = NonNullable<GeoGateChallenge["beaconsToMonitor"]>;

/** Milliseconds, for a drop that names no time. */
const USUAL_SCAN = 10_000;

const store = (beacons: readonly Beacon[]) =>
  CachedAsyncStorage.setItem(ASYNC_STORAGE_KEYS.beaconsDetected, JSON.stringify(beacons));

/** The first beacons that the phone hears, or none in the time given. The next request to the server carries them. */
export async function findBeacons({ beaconUuids, scanForMs }: BeaconsToMonitor) {
  const scanner = beaconScanner;
  if (!scanner) return [];
  await scanner.askForPermissions();
  // Those of an earlier place prove nothing.
  await store([]);
  const found = await new Promise<readonly Beacon[]>((resolve) => {
    const finish = (beacons: readonly Beacon[]) => {
      clearTimeout(timer);
      stop();
      resolve(beacons);
    };
    const timer = setTimeout(finish, scanForMs || USUAL_SCAN, []);
    const stop = scanner.start({
      beaconUuids,
      onDetected: (beacons) => {
        if (beacons.length) finish(beacons);
      },
    });
  });
  if (found.length) await store(found);
  return found;
}
