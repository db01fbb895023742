import { getLocales } from "expo-localization";
import { Platform } from "react-native";
import { keyValueStore } from "@/platform/keyValueStore";
import { randomUUID } from "@/platform/random";
import * as Device from "./hardware";

export { type AccessibilityInformation, getAccessibilityInformation } from "./accessibility";
export { getLastUpdateTime, hardwareDeviceId } from "./installation";

// Fixed for the life of the process.
export const platform: string = Platform.OS;
export const platformVersion = String(Platform.Version ?? "");
export const deviceModel: string = Device.modelName ?? "";
export const deviceBrand: string = Device.brand ?? "";
/** False in a simulator. */
export const isRealDevice: boolean = Device.isDevice;

/** The first language of the phone's settings; `regionCode` is the country they name, if any. */
export const locale: { languageTag: string; regionCode: string | null } = getLocales()[0] ?? {
  languageTag: "en-US",
  regionCode: null,
};

const platformNames: Record<string, string> = { ios: "iOS", android: "Android", web: "Web" };

/** The platform's name as people write it. */
export const formattedPlatform = () => platformNames[platform] ?? platform;

/** What the owner calls the phone. */
export const getDeviceNameAsync = async (): Promise<string> => Device.deviceName ?? deviceModel;

const INSTALL_ID_KEY = "deviceId";
let installDeviceId: Promise<string> | undefined;

/** Made at the first start and kept until the app is deleted. Never fails. */
export function getInstallDeviceId(): Promise<string> {
  installDeviceId ??= readInstallDeviceId();
  return installDeviceId;
}

async function readInstallDeviceId() {
  const made = randomUUID();
  try {
    const stored = await keyValueStore.getItem(INSTALL_ID_KEY);
    if (stored) return stored;
    await keyValueStore.setItem(INSTALL_ID_KEY, made);
  } catch {
    // The phone's store is full or damaged: the id lasts for this run.
  }
  return made;
}
