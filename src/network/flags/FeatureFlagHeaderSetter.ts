import { useSignalEffect } from "@preact/signals-react";
import { flagState } from "@/core/flags/flagState";
import { setFeatureHeaders } from "@/network/links/featureHeaders";

/** Lets every request tell the server of the flags. Mounted once, near the root. */
export function FeatureFlagHeaderSetter() {
  // At once, and not with the next drawing: the first requests follow right behind the flags.
  useSignalEffect(() => {
    setFeatureHeaders(flagState.value);
    return () => setFeatureHeaders();
  });
  return null;
}
