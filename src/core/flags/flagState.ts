import { computed } from "@preact/signals-react";
import { useSyncExternalStore } from "react";
import { sharedSlot } from "@/core/state/sharedState";
import { overridesText, storedOverrides, withOverrides } from "./overrides";

/** What the server decided for the user. */
export interface EnabledFlags {
  features: readonly string[];
  /** Each as experiment=variant. */
  experiments: readonly string[];
  /** Goes back to the server with every request, unchanged. */
  sessionConsistentFeatures: string;
}

export const EMPTY_ENABLED_FLAGS: EnabledFlags = {
  features: [],
  experiments: [],
  sessionConsistentFeatures: "",
};

/** The server's decision with the developer's overrides applied. */
export interface FlagState extends EnabledFlags {
  /** The overrides as the server reads them. */
  overriddenFeatures: string;
  clientDrivenFlagsEnabled: true;
}

declare module "@/core/state/sharedState" {
  interface SharedSlots {
    activeServerFeatureFlagsHash: EnabledFlags | undefined;
  }
}

/** Absent from the start of each run until the first fetch has ended, well or not. */
export const serverFlags = sharedSlot("activeServerFeatureFlagsHash", undefined);

/** What every check reads. Absent as long as the server's flags are. */
export const flagState = computed((): FlagState | undefined => {
  const answer = serverFlags.value;
  if (!answer) return;
  const overrides = storedOverrides.value;
  return {
    ...withOverrides(answer, overrides),
    sessionConsistentFeatures: answer.sessionConsistentFeatures,
    overriddenFeatures: overridesText(overrides),
    clientDrivenFlagsEnabled: true,
  };
});

const subscribe = (changed: () => void) => flagState.subscribe(changed);
const current = () => flagState.peek();

export const useEffectiveFeatureFlagState = () => useSyncExternalStore(subscribe, current, current);
