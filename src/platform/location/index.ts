import { withTimeout } from "es-toolkit/promise";
import {
  Accuracy,
  getCurrentPositionAsync,
  getForegroundPermissionsAsync,
  getLastKnownPositionAsync,
  type LocationPermissionResponse,
  requestForegroundPermissionsAsync,
} from "expo-location";
import { Linking, Platform } from "react-native";
import { APIError } from "@/core/lib/APIError";
import type { LocationResult } from "./types";

/** Milliseconds. */
const TIMEOUT = 15_000;

// Android phones can take long to find their place, and one that is some minutes old will do.
const options =
  Platform.OS === "android"
    ? { known: { maxAge: 900_000 }, current: { accuracy: Accuracy.Balanced } }
    : { known: { maxAge: 10_000, requiredAccuracy: 100 }, current: { accuracy: Accuracy.High } };

/** Android lets its owner give away only the neighbourhood, which proves no place. */
const isGranted = ({ granted, android }: LocationPermissionResponse) =>
  granted && android?.accuracy !== "coarse";

/** Asks the owner, unless they have forbidden that. */
async function hasPermission() {
  const permission = await getForegroundPermissionsAsync();
  if (isGranted(permission)) return true;
  return permission.canAskAgain && isGranted(await requestForegroundPermissionsAsync());
}

/** Where the phone is now. Fails with an `APIError` when it can't tell. */
export async function getDeviceLocation(): Promise<LocationResult> {
  if (!(await hasPermission())) return { error: "permission-denied" };
  try {
    return (
      (await getLastKnownPositionAsync(options.known)) ??
      (await withTimeout(() => getCurrentPositionAsync(options.current), TIMEOUT))
    );
  } catch (error) {
    throw new APIError(error as Error, "Geolocation error");
  }
}

/** Opens the phone's settings for this app, where its owner allows what they have forbidden. */
export const openAppSettings: (() => Promise<void>) | undefined = () => Linking.openSettings();
