import { useCallback } from "react";
import { bugsnag } from "@/core/crash/bugsnag";
import { t } from "@/core/i18n/translator";
import { sleep } from "@/core/lib/sleep";
import { useShowRoot } from "@/navigation/useShowRoot";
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

  return useCallback(
    (error: unknown) => {
      log(error, { platform, platformVersion, message: "Error signing in guest user" });
      bugsnag.warn(error);
      failures += 1;
      if (failures <= SILENT_ATTEMPTS) {
        showRoot({ name: "AppBoot" });
        return;
      }
      showError({
        text: t("Toasts.NoInternetErrorMsg.Title"),
        ctaText: t("Toasts.NoInternetErrorMsg.Cta"),
        duration: "persist",
        async onCta() {
          failures = 0;
          await sleep(BEFORE_RETRY);
          showRoot({ name: "AppBoot", params: { isAskedFor: true } });
        },
      });
    },
    [showRoot, showError],
  );
}
