import { useState } from "react";
import { isPublicFacingApp } from "@/core/build";
import { FeatureFlag } from "@/core/flags/ids";
import { setFeatureFlagOverride } from "@/core/flags/overrides";
import { useMasterFeatureList } from "@/core/flags/useMasterFeatureList";
import { useToast } from "@/shared/components/toast/useToast";
import { StaffScreen } from "../StaffScreen";
import { type ChangeFlag, SettingsView } from "./SettingsView";

/** Every flag and experiment; what is changed here counts on this device, until it is taken back. */
export const FeatureFlagsScreen = () => (
  <StaffScreen title="Feature flags">
    <FeatureFlags />
  </StaffScreen>
);

function FeatureFlags() {
  const flags = useMasterFeatureList();
  const [searchQuery, setSearchQuery] = useState("");
  const { showInfo } = useToast();

  const change: ChangeFlag = ({ identifier }, value, done) => {
    // In a public build it would close the only screen that could switch it on again.
    if (value === false && identifier === FeatureFlag.InternalTools && isPublicFacingApp()) {
      showInfo("This flag stays on here: without it you could not come back.");
    } else {
      setFeatureFlagOverride(identifier, value);
    }
    done();
  };
  return (
    <SettingsView flags={flags} onChangeFlag={change} searchQuery={searchQuery} onSearch={setSearchQuery} />
  );
}
