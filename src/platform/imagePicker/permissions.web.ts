import type { DevicePermission, GuardedDevice } from "./permissions.ts";

// The browser asks its user by itself, for each page. To see what phones show, the page's address can say otherwise,
// such as `?camera=blocked`.
const answers = new URLSearchParams(globalThis.location?.search);

export const checkPermission = async (device: GuardedDevice) =>
  (answers.get(device) ?? "granted") as DevicePermission;

export async function requestPermission(device: GuardedDevice) {
  if (answers.get(device) === "denied") answers.set(device, "granted");
  return checkPermission(device);
}
