import { useEffect, useRef } from "react";
import { bugsnag } from "@/core/crash/bugsnag";
import { isFirstLaunch } from "@/core/firstLaunch";
import { getInitialDeepLink } from "@/navigation/links/launch/initialDeepLink";
import { useSessionLaunch } from "@/navigation/links/launch/useSessionLaunch";
import { useOnAppStateChange } from "@/platform/appState";
import { onIncomingUrl } from "@/platform/incomingLinks";

/** The link that the app was opened with is handed on once in each run. */
export const sessionLaunchUrlCheck = { checked: false };

/** A link and the return to the app that it causes are one launch. */
const SAME_LAUNCH_MILLIS = 1000;

/** Hands on how the user came to the app: when it starts, by a link, and when they return to it. */
export function SessionLaunchContainer() {
  const { handleSessionLaunch } = useSessionLaunch();
  const urlCameAt = useRef<number>(undefined);

  useEffect(() => {
    async function handleInitialLaunch() {
      if (sessionLaunchUrlCheck.checked) return;
      sessionLaunchUrlCheck.checked = true;
      const [url, isFirst] = await Promise.all([getInitialDeepLink(), isFirstLaunch()]);
      handleSessionLaunch(url, isFirst, "initial_launch");
    }
    handleInitialLaunch().catch(bugsnag.warn);

    return onIncomingUrl((url) => {
      urlCameAt.current = Date.now();
      handleSessionLaunch(url, undefined, "deeplink");
    });
  }, [handleSessionLaunch]);

  useOnAppStateChange((state, previous) => {
    if (state !== "active" || previous !== "background") return;
    if (urlCameAt.current !== undefined && Date.now() - urlCameAt.current < SAME_LAUNCH_MILLIS) return;
    urlCameAt.current = undefined;
    handleSessionLaunch();
  });
  return null;
}
