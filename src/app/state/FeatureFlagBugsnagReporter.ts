import { useEffect } from "react";
import { bugsnag } from "@/core/crash/bugsnag";
import { useEffectiveFeatureFlagState } from "@/core/flags/flagState";

/** Lets crash reports tell which features were on. Mounted once, for the life of the app. */
export function FeatureFlagBugsnagReporter() {
  const flags = useEffectiveFeatureFlagState();
  useEffect(() => {
    bugsnag.clearFeatureFlags();
    for (const entry of [...(flags?.features ?? []), ...(flags?.experiments ?? [])]) {
      const [id = entry, variant] = entry.split("=");
      bugsnag.addFeatureFlag(id, variant);
    }
  }, [flags]);
  return null;
}
