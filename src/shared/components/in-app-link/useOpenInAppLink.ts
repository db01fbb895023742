import { useCallback } from "react";
import { bugsnag } from "@/core/crash/bugsnag";
import { openInAppBrowser } from "@/platform/inAppBrowser";
import { useToast } from "@/shared/components/toast/useToast";

interface Options {
  /** Laid over the browser's usual look. */
  inAppBrowserOptions?: {
    animated?: boolean;
    modalEnabled?: boolean;
    modalPresentationStyle?: "fullScreen" | "pageSheet";
  };
}

/**
 * Gives the function that shows a page outside the app without leaving it. It never fails, and ends when the user
 * has closed the page.
 */
// TODO(store): the browser's look with its options, and the system's browser where there is no other.
export function useOpenInAppLink(_options?: Options) {
  const { showErrorWithNetworkCheck } = useToast();
  return useCallback(
    async (url: string, onDone?: () => void) => {
      try {
        await openInAppBrowser(url);
      } catch (error) {
        showErrorWithNetworkCheck();
        bugsnag.error(new Error(`Error opening url in inAppBrowser: ${url}`, { cause: error }));
        return;
      }
      onDone?.();
    },
    [showErrorWithNetworkCheck],
  );
}
