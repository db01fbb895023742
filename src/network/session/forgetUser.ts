import { bugsnag } from "@/core/crash/bugsnag";
import { KeychainStorage } from "@/core/storage/KeychainStorage";
import { ASYNC_STORAGE_KEYS } from "@/core/storage/keys";
import { forgetPersistedStates, getPersistedState, setPersistedState } from "@/core/storage/persistedState";
import { isSetAsideForOthers } from "@/core/storage/setAside";
import { keyValueStore } from "@/platform/keyValueStore";
import { forgetMiniPages } from "@/platform/miniServer";
import { clearWebCookies } from "@/platform/webCookies";
import { lastRegisteredUser } from "./useRegisterUser";

const { isAccountDeleted, miniPorts } = ASYNC_STORAGE_KEYS;

/** What tells of the phone, and not of who uses it. */
const KEPT: readonly string[] = [
  "first-launch",
  "first-launch-date",
  "lastLanguageTag",
  "deviceId",
  isAccountDeleted,
  miniPorts,
];

/**
 * For users who have deleted their account: the phone forgets them, at once and for good. The session stays until the
 * sign-out that has to follow; if the app is closed before, its next start begins with that. Never fails.
 */
export async function forgetUser() {
  const steps = [
    () => keyValueStore.setItem(isAccountDeleted, "true"),
    forgetStates,
    removeEntries,
    () => KeychainStorage.clean(),
    clearWebCookies,
  ];
  for (const step of steps) {
    try {
      await step();
    } catch (error) {
      bugsnag.error(error);
    }
  }
}

/** Minis' pages keep what they have stored with their addresses: the next user's must not get the same ones. */
async function forgetStates() {
  await forgetMiniPages();
  const ports = await getPersistedState(miniPorts);
  forgetPersistedStates();
  if (ports) setPersistedState(miniPorts, ports);
}

async function removeEntries() {
  const userId = await lastRegisteredUser();
  const keys = await keyValueStore.getAllKeys();
  const isKept = (key: string) => KEPT.includes(key) || isSetAsideForOthers(key, userId);
  await Promise.all(keys.filter((key) => !isKept(key)).map((key) => keyValueStore.removeItem(key)));
}
