import { bugsnag } from "@/core/crash/bugsnag";
import { useActions } from "@/core/state/hooks";
import { useShowNetworkError } from "@/features/onboarding/flow/useShowNetworkError";
import { useShowRoot } from "@/navigation/useShowRoot";
import { isVersionRefused } from "@/network/links/upgradeRequiredLink";
import { log } from "@/observability/metrics";
import { platform, platformVersion } from "@/platform/device";

const SILENT_ATTEMPTS = 2;

/** In this run, or since the last attempt that wasn't silent. */
let failures = 0;

/** Gives the function that starts anew after a failure, from the third one on only when the user asks for it or the connection is back. */
export function useFailedStart() {
  const showRoot = useShowRoot();
  const { showNetworkErrorRetry } = useShowNetworkError();

  const { send } = useActions(() => ({
    handle(error: unknown) {
      log(error, { platform, platformVersion, message: "Error signing in guest user" });
      bugsnag.warn(error);
      // Only a newer version of the app can start.
      if (isVersionRefused.peek()) return;
      failures += 1;
      if (failures <= SILENT_ATTEMPTS) showRoot({ name: "AppBoot" });
      else showNetworkErrorRetry(send.tryAgain);
    },

    tryAgain(by: "user" | "connection") {
      failures = 0;
      showRoot({ name: "AppBoot", params: { isAskedFor: by === "user" } });
    },
  }));
  return send.handle;
}
