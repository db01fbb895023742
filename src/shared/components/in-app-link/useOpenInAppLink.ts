import { useCallback } from "react";
import { bugsnag } from "@/core/crash/bugsnag";
import { redactSecrets } from "@/core/secrets";
import { openInAppBrowser } from "@/platform/inAppBrowser";
import { openInOtherApp } from "@/platform/otherApps";
import { useToast } from "@/shared/components/toast/useToast";

interface Options {
  /** Laid over the browser's usual look. */
  inAppBrowserOptions?: {
    animated?: boolean;
    modalEnabled?: boolean;
    modalPresentationStyle?: "fullScreen" | "pageSheet";
  };
}

const isContact = (url: string) => /^(?:mailto|tel):/i.test(url);

/**
 * Gives the function that shows a page outside the app without leaving it. It never fails, and ends when the user
 * has closed the page. A mail or a call begins in the phone's own app for it.
 */
// TODO(store): the browser's look with its options, and the system's browser where there is no other.
export function useOpenInAppLink(_options?: Options) {
  const { showErrorWithNetworkCheck } = useToast();
  return useCallback(
    async (url: string, onDone?: () => void) => {
      try {
        if (isContact(url)) {
          await openInOtherApp(url);
          return;
        }
        await openInAppBrowser(url);
      } catch (error) {
        showErrorWithNetworkCheck();
        const shown = redactSecrets(url);
        bugsnag.error(new Error(`Error opening url in inAppBrowser: ${shown}`, { cause: error }));
        return;
      }
      onDone?.();
    },
    [showErrorWithNetworkCheck],
  );
}
