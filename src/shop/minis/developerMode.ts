// Whether this phone runs minis from their developers' computers. Part of it the build and the server decide.
import { isGreenApp, isMinisPartnerApp, isPurpleApp } from "@/core/build";
import { flagState } from "@/core/flags/flagState";
import { FeatureFlag } from "@/core/flags/ids";
import { useFeatureFlag } from "@/core/flags/useFeatureFlag";
import { getPersistedState } from "@/core/storage/persistedState";
import { usePersistedState } from "@/core/storage/usePersistedState";
import { isRealDevice, platform } from "@/platform/device";

export type MinisDevMode =
  /** What the user has chosen is still being read. */
  "loading" | "device_disabled" | "feature_flag_disabled" | "user_disabled" | "enabled";

const SWITCH = "@mini-apps/minis-dev-mode";

/** Builds for testers, who write minis as well. */
export const isTestersApp = () => isGreenApp() || isMinisPartnerApp();

export const isMinisDevModeUserSwitchEnabled = () => !isPurpleApp() || platform !== "android";

function isOnByDefault() {
  if (isPurpleApp()) return false;
  return !isTestersApp() || platform === "android" || !isRealDevice;
}

function statusOf(isOn: boolean, isTakenAway: boolean): MinisDevMode {
  if (isPurpleApp() && isTakenAway) return "feature_flag_disabled";
  if (!isMinisDevModeUserSwitchEnabled()) return "device_disabled";
  return isOn ? "enabled" : "user_disabled";
}

export function useMinisDevModeStatus(): MinisDevMode {
  const isTakenAway = useFeatureFlag(FeatureFlag.MinisDeveloperModeOff, { valueIfUninitialized: true });
  const { minisDevModeUserSwitchValue: isOn } = useMinisDevModeUserSwitch();
  return isOn === null ? "loading" : statusOf(isOn, isTakenAway);
}

/** For a press: cards that can open a mini are many, and need not follow the status. */
export async function readMinisDevModeStatus(): Promise<MinisDevMode> {
  const isOn = (await getPersistedState<boolean>(SWITCH)) ?? isOnByDefault();
  return statusOf(isOn, flagState.peek()?.features.includes(FeatureFlag.MinisDeveloperModeOff) ?? true);
}

export function useMinisDevModeUserSwitch() {
  const [isOn = null, setIsOn] = usePersistedState<boolean>(SWITCH, { defaultValue: isOnByDefault() });
  return {
    /** Null until it is ready. */
    minisDevModeUserSwitchValue: isOn,
    minisDevModeUserSwitchValueReady: isOn !== null,
    setMinisDevModeUserSwitchValue: (value: boolean) => setIsOn(value),
  };
}
