import { safeFireAndForget } from "@/core/crash/bugsnag";
import { CachedAsyncStorage } from "@/core/storage/CachedAsyncStorage";
import { ASYNC_STORAGE_KEYS } from "@/core/storage/keys";
import { log } from "@/observability/metrics";
import { keyValueStore } from "@/platform/keyValueStore";

const LOCATION_STALE_TIME = 10_000;
const COORDINATES = ["latitude", "longitude", "altitude", "accuracy"] as const;

interface StoredLocation {
  coords?: Partial<Record<(typeof COORDINATES)[number], number | null>>;
  timestamp?: number;
  mocked?: boolean;
}

const encodeMockedBoolean = (isMocked: boolean | undefined) => (isMocked ? "1" : "0");

/** Where the device was last seen by a product drop that asks for a place. */
export async function getFormattedLocationHeader() {
  const key = ASYNC_STORAGE_KEYS.deviceLocation;
  try {
    const text = await CachedAsyncStorage.getItem(key, { maxStaleTime: LOCATION_STALE_TIME });
    if (!text) return;
    const { coords, timestamp, mocked } = JSON.parse(text) as StoredLocation;
    const numbers = [...COORDINATES.map((name) => coords?.[name]), timestamp];
    return {
      location: numbers.map((number) => String(number || 0)).join(","),
      mocked: encodeMockedBoolean(mocked),
    };
  } catch (error) {
    dropUnreadable(key, "Cannot get formatted location header", error);
  }
}

/** The beacons around the device, in Base64. */
export async function getFormattedBeaconsHeader() {
  const key = ASYNC_STORAGE_KEYS.beaconsDetected;
  try {
    const text = await CachedAsyncStorage.getItem(key);
    return text ? toBase64(text) : undefined;
  } catch (error) {
    dropUnreadable(key, "Cannot get formatted beacons header", error);
  }
}

/** Where somebody was is told to the server in nobody else's name. */
export const forgetPlaces = () =>
  Promise.all([
    CachedAsyncStorage.removeItem(ASYNC_STORAGE_KEYS.deviceLocation),
    CachedAsyncStorage.removeItem(ASYNC_STORAGE_KEYS.beaconsDetected),
  ]);

function dropUnreadable(key: string, message: string, error: unknown) {
  log(message, { error: String(error) });
  CachedAsyncStorage.clearCache(key);
  safeFireAndForget(() => keyValueStore.removeItem(key));
}

/** `btoa` alone takes no text with other characters than Latin ones. */
const toBase64 = (text: string) => btoa(String.fromCharCode(...new TextEncoder().encode(text)));
