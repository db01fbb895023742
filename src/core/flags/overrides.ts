import { computed } from "@preact/signals-react";
import { persistedEntry } from "@/core/storage/persistedState";
import type { EnabledFlags } from "./flagState";

/**
 * What the developer tools set on this device: a flag's id to true or false, an experiment's to a variant's id.
 */
type FeatureFlagOverrides = Readonly<Record<string, boolean | string>>;

export const FEATURE_FLAG_OVERRIDES_STATE_KEY = "featureFlagOverridesHash";

const entry = persistedEntry<FeatureFlagOverrides>(FEATURE_FLAG_OVERRIDES_STATE_KEY);

export const storedOverrides = computed(() => {
  const { value } = entry.box.value;
  return typeof value === "object" && value !== null ? value : {};
});

/** The flags count as known only after this, or the first screens would go without the overrides. */
export const readOverrides = () => entry.read();

/** Null takes the override away. */
export function setFeatureFlagOverride(id: string, value: boolean | string | null) {
  entry.write((current) => {
    const { [id]: _replaced, ...others } = current ?? {};
    return value === null ? others : { ...others, [id]: value };
  });
}

export const clearFeatureFlagClientOverrides = () => entry.write(null);

const isFlag = (id: string) => id.startsWith("f_");
const isExperiment = (id: string) => id.startsWith("e_");

export function withOverrides({ features, experiments }: EnabledFlags, overrides: FeatureFlagOverrides) {
  const on = new Set(features);
  const assignments = [...experiments];
  for (const [id, value] of Object.entries(overrides)) {
    if (isFlag(id)) {
      if (value === true) on.add(id);
      if (value === false) on.delete(id);
    } else if (isExperiment(id) && value) {
      const assigned = assignments.findIndex((assignment) => assignment.startsWith(id));
      assignments.splice(assigned < 0 ? assignments.length : assigned, 1, `${id}=${value}`);
    }
  }
  return { features: [...on], experiments: assignments };
}

/** Key=value pairs, joined by commas. */
export function overridesText(overrides: FeatureFlagOverrides) {
  return Object.entries(overrides)
    .filter(([id, value]) => !isFlag(id) || typeof value === "boolean")
    .map(([id, value]) => `${id}=${isFlag(id) ? (value ? "t" : "f") : value}`)
    .join(",");
}
