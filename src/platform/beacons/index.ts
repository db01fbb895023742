import { NativeEventEmitter, NativeModules } from "react-native";
import { askForBluetooth } from "./askForBluetooth";
import type { Beacon, BeaconScanner } from "./types";

interface NativeScanner {
  startScanning: (
    uuid: string,
    options: {
      useForegroundService: boolean;
      useBackgroundScanning: boolean;
      foregroundServiceTitle: string;
      foregroundServiceText: string;
    },
  ) => void;
  stopScanning: () => void;
  // For the emitter.
  addListener: (eventType: string) => void;
  removeListeners: (count: number) => void;
}

/** Only builds with its native half have one. */
const scanner: NativeScanner | undefined = NativeModules.BeaconScanner;

/** Hears the Bluetooth beacons around the phone. */
export const beaconScanner: BeaconScanner | undefined = scanner && {
  askForPermissions: askForBluetooth,
  start({ beaconUuids, notice, onDetected }) {
    const events = new NativeEventEmitter<{ BeaconsDetected: [readonly Beacon[]] }>(scanner);
    const subscription = events.addListener("BeaconsDetected", onDetected);
    for (const uuid of beaconUuids) {
      scanner.startScanning(uuid, {
        useForegroundService: true,
        useBackgroundScanning: false,
        foregroundServiceTitle: notice.title,
        foregroundServiceText: notice.text,
      });
    }
    return () => {
      subscription.remove();
      scanner.stopScanning();
    };
  },
};
