import { bugsnag } from "@/core/crash/bugsnag";
import { KeychainStorage } from "@/core/storage/KeychainStorage";
import { ASYNC_STORAGE_KEYS } from "@/core/storage/keys";
import { forgetPersistedStates } from "@/core/storage/persistedState";
import { keyValueStore } from "@/platform/keyValueStore";
import { clearWebCookies } from "@/platform/webCookies";

const { isAccountDeleted } = ASYNC_STORAGE_KEYS;

/** What tells of the phone, and not of who uses it. */
// TODO(minis): what they keep for other users stays too.
const KEPT: readonly string[] = [
  "first-launch",
  "first-launch-date",
  "lastLanguageTag",
  "deviceId",
  isAccountDeleted,
];

/**
 * For users who have deleted their account: the phone forgets them, at once and for good. The session stays until the
 * sign-out that has to follow; if the app is closed before, its next start begins with that. Never fails.
 */
export async function forgetUser() {
  const steps = [
    () => keyValueStore.setItem(isAccountDeleted, "true"),
    () => forgetPersistedStates(),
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

async function removeEntries() {
  const keys = await keyValueStore.getAllKeys();
  await Promise.all(keys.filter((key) => !KEPT.includes(key)).map((key) => keyValueStore.removeItem(key)));
}
