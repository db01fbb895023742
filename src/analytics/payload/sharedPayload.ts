import { AccessibilityInfo, Dimensions } from "react-native";
import { BUILD_IDENTIFIER } from "@/core/build";
import { bugsnag, safeFireAndForget } from "@/core/crash/bugsnag";
import { Observability } from "@/observability/client";
import { IdType, TokenType } from "@/observability/types";
import {
  type AccessibilityInformation,
  deviceModel,
  getAccessibilityInformation,
  getInstallDeviceId,
  locale,
  platform,
  platformVersion,
} from "@/platform/device";
import { randomUUID } from "@/platform/random";
import { dataSharingOptOutSignal } from "../consent";
import { getForegroundSessionId, hydrateAppSession, sessionId, setAppSessionListener } from "./appSession";
import { type UserIds, userPayload } from "./userPayload";

/** What every event carries beside its own fields. */
export interface SharedPayload extends UserIds {
  deviceId: string;
  platform: string;
  platformVersion: string;
  deviceModel: string;
  /** The experiment assignments, joined by commas. */
  experimentFlags: string;
  locale: string;
  appVersion: string;
  /** Absent until it has first been read. */
  a11yInfo?: AccessibilityInformation;
  sessionId: string;
  openId: string;
  /** One run of the app. */
  appSessionId: string;
}

const appSessionId = randomUUID();
let deviceId: string | undefined;
let experimentFlags = "";
let a11yInfo: AccessibilityInformation | undefined;

const readAccessibility = async () => {
  a11yInfo = await getAccessibilityInformation();
};

function readAccessibilityAgain() {
  if (a11yInfo) safeFireAndForget(readAccessibility);
}

function setSessionTokens() {
  Observability.globals.setToken({ type: TokenType.Session, value: sessionId() });
  Observability.globals.setToken({ type: TokenType.Foreground, value: getForegroundSessionId() });
}

async function prepareAll() {
  const readDeviceId = async () => {
    deviceId = await getInstallDeviceId();
  };
  // Each is worth having without the others, and events wait only for the ids of device and user.
  const results = await Promise.allSettled([
    readDeviceId(),
    userPayload.prepare(),
    readAccessibility(),
    hydrateAppSession(),
  ]);
  for (const result of results) if (result.status === "rejected") bugsnag.warn(result.reason);

  const { userId, tovoAccountUuid } = userPayload.ids;
  Observability.globals.setId({ type: IdType.DeviceInstall, value: deviceId });
  setSessionTokens();
  Observability.globals.setId({ type: IdType.User, value: userId });
  Observability.globals.setId({ type: IdType.Account, value: tovoAccountUuid });
}

export const analyticsSharedPayload = {
  /** Ends when everything has been read once, and never fails. Events need only `isReady`. */
  prepare: prepareAll(),

  get isReady() {
    return deviceId !== undefined && userPayload.isReady;
  },

  get payload(): SharedPayload {
    if (!analyticsSharedPayload.isReady) throw new Error("Quillet shared payload not ready");
    return {
      deviceId: analyticsSharedPayload.deviceId,
      platform,
      platformVersion,
      deviceModel,
      experimentFlags,
      ...userPayload.ids,
      locale: locale.languageTag,
      appVersion: BUILD_IDENTIFIER,
      a11yInfo,
      sessionId: sessionId(),
      openId: getForegroundSessionId(),
      appSessionId,
    };
  },

  get deviceId() {
    if (deviceId === undefined) throw new Error("Device ID is not set");
    return deviceId;
  },

  /** Another person has neither the former one's ids nor given their consent. */
  setUser(ids: UserIds & { userId: number }) {
    const isAnother = userPayload.setUserIds(ids);
    if (isAnother) dataSharingOptOutSignal.value = undefined;
    Observability.globals.setId({ type: IdType.User, value: ids.userId });
    if (ids.tovoAccountUuid || isAnother) {
      Observability.globals.setId({ type: IdType.Account, value: ids.tovoAccountUuid });
    }
  },

  /** After sign-out. */
  clearUserId() {
    userPayload.setUserIds({});
    Observability.globals.setId({ type: IdType.User });
    Observability.globals.setId({ type: IdType.Account });
    dataSharingOptOutSignal.value = undefined;
  },

  setExperimentFlags(flags: string) {
    experimentFlags = flags;
  },
};

setAppSessionListener(setSessionTokens);

for (const event of [
  "boldTextChanged",
  "grayscaleChanged",
  "invertColorsChanged",
  "reduceMotionChanged",
  "reduceTransparencyChanged",
  "screenReaderChanged",
] as const) {
  AccessibilityInfo.addEventListener(event, readAccessibilityAgain);
}
// A new size of the phone's texts comes as a change of the window.
Dimensions.addEventListener("change", () => {
  if (Dimensions.get("window").fontScale !== a11yInfo?.fontScale) readAccessibilityAgain();
});
