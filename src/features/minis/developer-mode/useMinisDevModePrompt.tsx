import { type ReactElement, useEffect } from "react";
import { useAlert } from "@/shared/components/alert/useAlert";
import { FullscreenSpinner } from "@/shared/components/small-views/FullscreenSpinner";
import { useMinisDevModeStatus, useMinisDevModeUserSwitch } from "@/shop/minis/developerMode";
import { useForceRemoteMini } from "@/shop/minis/remoteMini";
import { getMetroStatusUrl } from "./bundleUrls";
import {
  DevModeDeviceDisabledPrompt,
  DevModeEnablePrompt,
  DevModeFeatureFlagDisabledPrompt,
  DevModeNoBundlePrompt,
  textsOf,
} from "./prompts";
import { useCloseMiniApp } from "./useCloseMiniApp";
import { useMinisDevModeVisitedMinis } from "./useMinisDevModeVisitedMinis";

const PATIENCE = 10_000;

interface Options {
  bundleUrl?: string;
  /** A block in a page. Nobody waits for its server. */
  isExtension?: boolean;
}

/** What stands in place of a developer's bundle. Null once the user has agreed to its server. */
export function useMinisDevModePrompt({ bundleUrl, isExtension = false }: Options): ReactElement | null {
  const status = useMinisDevModeStatus();
  const { setMinisDevModeUserSwitchValue } = useMinisDevModeUserSwitch();
  const { visitedMinisReady, userCanOpenMini, addVisitedMini } = useMinisDevModeVisitedMinis();
  const { setForceRemoteMini } = useForceRemoteMini();
  const isEnabled = status === "enabled" && visitedMinisReady;
  const mayOpen = isEnabled && bundleUrl !== undefined && userCanOpenMini(bundleUrl);

  useUnansweredServerAlert(mayOpen && !isExtension ? bundleUrl : undefined);
  useEffect(() => {
    if (mayOpen) setForceRemoteMini(true);
  }, [mayOpen, setForceRemoteMini]);

  if (status === "loading" || !visitedMinisReady) return <FullscreenSpinner />;
  if (!bundleUrl) return <DevModeNoBundlePrompt />;
  if (status === "device_disabled") return <DevModeDeviceDisabledPrompt />;
  if (status === "feature_flag_disabled") return <DevModeFeatureFlagDisabledPrompt />;
  if (mayOpen) return null;
  return (
    <DevModeEnablePrompt
      url={bundleUrl}
      onAccept={() => {
        addVisitedMini(bundleUrl);
        setMinisDevModeUserSwitchValue(true);
      }}
    />
  );
}

/** Tells when the bundle's server can't be reached. Any answer will do. */
function useUnansweredServerAlert(bundleUrl: string | undefined) {
  const { showAlert } = useAlert();
  const closeMiniApp = useCloseMiniApp();
  useEffect(() => {
    if (!bundleUrl) return;
    const request = new AbortController();
    const timer = setTimeout(() => {
      request.abort();
      showAlert({ ...textsOf("Timeout"), onCancel: closeMiniApp });
    }, PATIENCE);
    // Without a permission for other sites' pages, a browser still tells that there was an answer.
    fetch(getMetroStatusUrl(bundleUrl), { method: "HEAD", mode: "no-cors", signal: request.signal }).then(
      () => clearTimeout(timer),
      () => undefined,
    );
    return () => clearTimeout(timer);
  }, [bundleUrl, showAlert, closeMiniApp]);
}
