import { getRecordingPermissionsAsync, requestRecordingPermissionsAsync } from "expo-audio";
import {
  getCameraPermissionsAsync,
  getMediaLibraryPermissionsAsync,
  type MediaLibraryPermissionResponse,
  requestCameraPermissionsAsync,
  requestMediaLibraryPermissionsAsync,
} from "expo-image-picker";
import { DeviceMotion } from "expo-sensors";
import { isRealDevice, platform } from "@/platform/device";

export type GuardedDevice = "camera" | "photos" | "microphone" | "motion";

/**
 * `limited` is some of the photos. After `denied`, or before any answer, the system can still ask; when it is `blocked`,
 * only its settings help.
 */
export type DevicePermission = "granted" | "limited" | "denied" | "blocked" | "unavailable";

const services = {
  camera: { check: getCameraPermissionsAsync, request: requestCameraPermissionsAsync },
  photos: { check: getMediaLibraryPermissionsAsync, request: requestMediaLibraryPermissionsAsync },
  microphone: { check: getRecordingPermissionsAsync, request: requestRecordingPermissionsAsync },
  motion: {
    check: () => DeviceMotion.getPermissionsAsync(),
    request: () => DeviceMotion.requestPermissionsAsync(),
  },
};

/** Whether the system lets the app use a device, without asking its owner. */
export const checkPermission = (device: GuardedDevice) => answerOf(device, "check");

/** Lets the system ask, if it still does, and gives the answer. */
export const requestPermission = (device: GuardedDevice) => answerOf(device, "request");

async function answerOf(device: GuardedDevice, step: "check" | "request"): Promise<DevicePermission> {
  // Simulators of iPhones have none, and end the app when it is opened.
  if (device === "camera" && platform === "ios" && !isRealDevice) return "unavailable";
  const answer: MediaLibraryPermissionResponse = await services[device][step]();
  if (answer.granted) return answer.accessPrivileges === "limited" ? "limited" : "granted";
  return answer.canAskAgain ? "denied" : "blocked";
}
