import { ClientPlatform } from "@app/schema";
import { Platform } from "react-native";
import {
  BUILD_IDENTIFIER,
  BUNDLE_IDENTIFIER,
  DEVICE_MANUFACTURER,
  DEVICE_MODEL,
  OS_VERSION,
} from "@/core/build";
import { getFirstLaunchDate } from "@/core/firstLaunch";
import { getLastUpdateTime, hardwareDeviceId, locale } from "@/platform/device";
import { getForegroundSessionId, sessionId } from "./appSession";

/** The phone, as attribution knows it. */
export function getDeviceInfo() {
  const isIOS = Platform.OS === "ios";
  return {
    identifiers: [
      { androidId: isIOS ? undefined : hardwareDeviceId, idfv: isIOS ? hardwareDeviceId : undefined },
    ],
    locale: locale.languageTag,
    manufacturerName: DEVICE_MANUFACTURER,
    modelName: DEVICE_MODEL,
    osVersion: OS_VERSION,
    platform: isIOS ? ClientPlatform.IOS : ClientPlatform.ANDROID,
  };
}

/** The installed app, as attribution knows it. */
export async function getAppInfo(isInstall?: unknown) {
  const installedAt = await getFirstLaunchDate();
  const updatedAt = await getLastUpdateTime();
  return {
    bundleIdentifier: BUNDLE_IDENTIFIER,
    version: BUILD_IDENTIFIER,
    install: Boolean(isInstall),
    installedAt,
    sessionId: sessionId(),
    openId: getForegroundSessionId(),
    updateTime: updatedAt.toISOString(),
  };
}
