import { type NativeModule, requireOptionalNativeModule } from "expo";
import { askForBluetooth } from "./askForBluetooth";
import type { Beacon, BeaconScanner } from "./types";

declare class Scanner extends NativeModule<{
  BeaconsDetected: (event: { beacons: readonly Beacon[] }) => void;
}> {
  startScanning(uuids: readonly string[]): Promise<void>;
  stopScanning(): Promise<void>;
}

/** Its native half is in `modules/beacon-scanner`. */
const scanner = requireOptionalNativeModule<Scanner>("BeaconScanner");

/** Hears the Bluetooth beacons around the phone while the app is in front. */
export const beaconScanner: BeaconScanner | undefined = scanner
  ? {
      askForPermissions: askForBluetooth,
      start({ beaconUuids, onDetected }) {
        const subscription = scanner.addListener("BeaconsDetected", ({ beacons }) => onDetected(beacons));
        void scanner.startScanning(beaconUuids);
        return () => {
          subscription.remove();
          void scanner.stopScanning();
        };
      },
    }
  : undefined;
