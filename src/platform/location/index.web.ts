import { APIError } from "@/core/lib/APIError";
import type { LocationResult } from "./types";

const options = { enableHighAccuracy: true, timeout: 15_000, maximumAge: 10_000 };

/** The browser asks its user by itself. */
export const getDeviceLocation = () =>
  new Promise<LocationResult>((resolve, reject) => {
    navigator.geolocation.getCurrentPosition(
      ({ coords: { latitude, longitude, altitude, accuracy }, timestamp }) =>
        resolve({ coords: { latitude, longitude, altitude, accuracy }, timestamp }),
      (error) => {
        if (error.code === error.PERMISSION_DENIED) resolve({ error: "permission-denied" });
        else reject(new APIError(error, "Geolocation error"));
      },
      options,
    );
  });

/** No page can open the browser's settings. */
export const openAppSettings: (() => Promise<void>) | undefined = undefined;
