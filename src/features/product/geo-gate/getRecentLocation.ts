import { CachedAsyncStorage } from "@/core/storage/CachedAsyncStorage";
import { ASYNC_STORAGE_KEYS } from "@/core/storage/keys";
import { getDeviceLocation } from "@/platform/location";

/** Where the phone is. The next request to the server carries the place. */
export async function getRecentLocation() {
  const location = await getDeviceLocation();
  if ("coords" in location) {
    await CachedAsyncStorage.setItem(ASYNC_STORAGE_KEYS.deviceLocation, JSON.stringify(location));
  }
  return location;
}
