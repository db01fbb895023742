import { bugsnag } from "@/core/crash/bugsnag";
import { t } from "@/core/i18n/translator";
import { sleep } from "@/core/lib/sleep";
import { useActions, useMountedRef } from "@/core/state/hooks";
import { useShowRoot } from "@/navigation/useShowRoot";
import { isVersionRefused } from "@/network/links/upgradeRequiredLink";
import { log } from "@/observability/metrics";
import { platform, platformVersion } from "@/platform/device";
import { useToast } from "@/shared/components/toast/useToast";

const SILENT_ATTEMPTS = 2;
/** The toast is gone by then. */
const BEFORE_RETRY = 200;

/** In this run, or since the user last asked for another attempt. */
let failures = 0;

/** Gives the function that starts anew after a failure, from the third one on only when the user asks for it. */
export function useFailedStart() {
  const showRoot = useShowRoot();
  const { showError } = useToast();

  const isMounted = useMountedRef();

  const { send } = useActions(() => ({
    handle(error: unknown) {
      log(error, { platform, platformVersion, message: "Error signing in guest user" });
      bugsnag.warn(error);
      // Only a newer version of the app can start.
      if (isVersionRefused.peek()) return;
      failures += 1;
      if (failures <= SILENT_ATTEMPTS) showRoot({ name: "AppBoot" });
      else send.offerRetry();
    },

    /** The only way on: swiped away, it comes back. */
    offerRetry() {
      let isPressed = false;
      showError({
        text: t("Toasts.NoInternetErrorMsg.Title"),
        ctaText: t("Toasts.NoInternetErrorMsg.Cta"),
        duration: "persist",
        onToastHidden: () => !isPressed && isMounted.current && send.offerRetry(),
        async onCta() {
          isPressed = true;
          failures = 0;
          await sleep(BEFORE_RETRY);
          showRoot({ name: "AppBoot", params: { isAskedFor: true } });
        },
      });
    },
  }));
  return send.handle;
}
