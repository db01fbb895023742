import { once } from "es-toolkit/function/once";
import { useEffect } from "react";
import { safeFireAndForget } from "@/core/crash/bugsnag";
import { KeychainStorage } from "@/core/storage/KeychainStorage";
import { getPersistedState, setPersistedState } from "@/core/storage/persistedState";
import { usePersistedState } from "@/core/storage/usePersistedState";

const KEY = "debuggerEnabled";

async function setDebuggerEnabled(isOn: boolean) {
  setPersistedState(KEY, isOn);
  await KeychainStorage.set(KEY, isOn);
}

/**
 * The secure store outlives a new installation, and brings the debugger back after one. Only at the start: a switch that
 * is deleted from the storage must not come back with the next screen that shows it.
 */
const restore = once(async () => {
  if ((await KeychainStorage.get(KEY)) !== true) return;
  if ((await getPersistedState(KEY)) !== true) setPersistedState(KEY, true);
});

/** For those who may use it: the secure store is slow, and shoppers' phones needn't read it. */
export function useInAppDebugger() {
  const [debuggerEnabled = false] = usePersistedState(KEY, { defaultValue: false });
  useEffect(() => safeFireAndForget(restore), []);
  return { debuggerEnabled, setDebuggerEnabled };
}
