import { getFormattedBeaconsHeader } from "@/network/links/placeHeaders";
import type { Beacon, BeaconScanner } from "@/platform/beacons/types";
import { findBeacons } from "./findBeacons";

const mockScans: { hear: (beacons: Beacon[]) => void; stop: jest.Mock }[] = [];
jest.mock("@/platform/beacons", () => ({
  beaconScanner: {
    askForPermissions: async () => undefined,
    start({ onDetected }) {
      const stop = jest.fn();
      mockScans.push({ hear: onDetected, stop });
      return stop;
    },
  } satisfies BeaconScanner,
}));

const sent = async () => atob((await getFormattedBeaconsHeader()) ?? "");
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test("the server hears of a beacon with the next request, and no more of it at the next place", async () => {
  const found = findBeacons({ beaconUuids: ["a", "b"], scanForMs: 900 });
  await jest.advanceTimersByTimeAsync(100);
  const [scan] = mockScans;
  scan?.hear([]);
  scan?.hear([{ uuid: "b" }]);
  expect(await found).toEqual([{ uuid: "b" }]);
  expect(await sent()).toBe('[{"uuid":"b"}]');
  expect(scan?.stop).toHaveBeenCalledTimes(1);

  // No time given: the usual one.
  const none = findBeacons({ beaconUuids: ["a"], scanForMs: 0 });
  await jest.advanceTimersByTimeAsync(9900);
  expect(mockScans[1]?.stop).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(200);
  expect(await none).toEqual([]);
  expect(await sent()).toBe("[]");
});
