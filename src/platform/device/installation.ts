import * as Application from "expo-application";
import { Platform } from "react-native";

/**
 * The Android id, or the iPhone's id for this vendor. The iPhone gives it a moment after the start, and none
 * before its first unlocking.
 */
export let hardwareDeviceId: string | undefined;

if (Platform.OS === "android") {
  hardwareDeviceId = Application.getAndroidId() ?? undefined;
} else {
  Application.getIosIdForVendorAsync().then(
    (id) => {
      hardwareDeviceId = id ?? undefined;
    },
    () => {
      // Reports go without the id then.
    },
  );
}

/** iOS only knows when the app was installed. */
export const getLastUpdateTime = (): Promise<Date> =>
  Platform.OS === "android" ? Application.getLastUpdateTimeAsync() : Application.getInstallationTimeAsync();
