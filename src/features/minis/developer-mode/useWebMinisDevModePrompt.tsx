import type { ReactElement } from "react";
import { Box } from "@/shared/components/box/Box";
import { useMinisDevModeStatus, useMinisDevModeUserSwitch } from "@/shop/minis/developerMode";
import {
  DevModeDeviceDisabledPrompt,
  DevModeEnablePrompt,
  DevModeFeatureFlagDisabledPrompt,
  DevModeNoBundlePrompt,
} from "./prompts";
import { useMinisDevModeVisitedMinis } from "./useMinisDevModeVisitedMinis";

/** What stands in place of a web page from a developer's server. Null once the user has agreed to it. */
export function useWebMinisDevModePrompt({ devServerUrl }: { devServerUrl?: string }): ReactElement | null {
  const status = useMinisDevModeStatus();
  const { setMinisDevModeUserSwitchValue } = useMinisDevModeUserSwitch();
  const { visitedMinisReady, userCanOpenMini, addVisitedMini } = useMinisDevModeVisitedMinis();

  if (status === "loading" || !visitedMinisReady) return <Box />;
  if (status === "device_disabled") return <DevModeDeviceDisabledPrompt />;
  if (status === "feature_flag_disabled") return <DevModeFeatureFlagDisabledPrompt />;
  if (!devServerUrl) return <DevModeNoBundlePrompt />;
  if (status === "enabled" && userCanOpenMini(devServerUrl)) return null;
  return (
    <DevModeEnablePrompt
      url={devServerUrl}
      onAccept={() => {
        addVisitedMini(devServerUrl);
        setMinisDevModeUserSwitchValue(true);
      }}
    />
  );
}
