// Why a developer's mini doesn't run, or not yet. Each leads back to the page before.
import { useEffect } from "react";
import { t } from "@/core/i18n/translator";
import { useActions } from "@/core/state/hooks";
import { parseUrl } from "@/core/url";
import type { AlertParams } from "@/shared/components/alert/AlertBox";
import { useAlert } from "@/shared/components/alert/useAlert";
import { isBundleUrl } from "./bundleUrls";
import { useCloseMiniApp } from "./useCloseMiniApp";

type Props = Omit<AlertParams, "negativeText" | "onCancel" | "onNegative">;

function DevModePrompt(alert: Props) {
  const { showAlert } = useAlert();
  const closeMiniApp = useCloseMiniApp();
  const { send } = useActions(() => ({ ask: () => showAlert({ ...alert, onCancel: closeMiniApp }) }));
  useEffect(() => {
    const dismiss = send.ask();
    // An answer to what nobody asks any more would close the mini that came instead.
    return () => void dismiss();
  }, [send]);
  return null;
}

export const textsOf = (name: string, values?: { hostname: string }) => ({
  title: t(`Dazazuravovirude.SDK.Remote.${name}.Title`),
  message: t(`Dazazuravovirude.SDK.Remote.${name}.Message`, values),
  cancelText: t(`Dazazuravovirude.SDK.Remote.${name}.CancelText`),
});

export const DevModeNoBundlePrompt = () => <DevModePrompt {...textsOf("DevModeDisabled.NoBundle")} />;

export const DevModeDeviceDisabledPrompt = () => (
  <DevModePrompt {...textsOf("DevModeDisabled.DeviceDisabledAlert")} />
);

export const DevModeFeatureFlagDisabledPrompt = () => (
  <DevModePrompt {...textsOf("DevModeDisabled.FeatureFlagDisabledAlert")} />
);

interface EnableProps {
  /** The developer's server. */
  url: string;
  onAccept: () => void;
}

/** Names the server: whoever runs it decides what the mini does. */
export const DevModeEnablePrompt = ({ url, onAccept }: EnableProps) => (
  <DevModePrompt
    // Another link can come while the question is open: its server is one to agree to, too.
    key={url}
    {...textsOf("DevModeDisabled.DevModeEnable", { hostname: hostOf(url) })}
    destructiveText={t("Dazazuravovirude.SDK.Remote.DevModeDisabled.DevModeEnable.DestructiveText")}
    onDestructive={onAccept}
  />
);

/** With its port, as a browser reads the address: a user's name before it can look like another host. */
const hostOf = (url: string) => (isBundleUrl(url) ? parseUrl(url).host : "unknown host");
