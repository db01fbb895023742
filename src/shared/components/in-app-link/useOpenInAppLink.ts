import { bugsnag } from "@/core/crash/bugsnag";
import { redactSecrets } from "@/core/secrets";
import { useActions } from "@/core/state/hooks";
import { log } from "@/observability/metrics";
import { authBrowser } from "@/platform/authBrowser";
import { type BrowserLook, openInAppBrowser } from "@/platform/inAppBrowser";
import { openInOtherApp } from "@/platform/otherApps";
import { useTheme } from "@/shared/components/theme/theme";
import { useToast } from "@/shared/components/toast/useToast";

interface Options {
  /** Laid over the browser's usual look. It is always animated, and a modal. */
  inAppBrowserOptions?: BrowserLook & { animated?: boolean; modalEnabled?: boolean };
}

/** Some phones have no browser that opens within an app. */
const hasInAppBrowser = () => authBrowser.isAvailable().catch(() => false);

/** Other kinds of addresses go nowhere. */
const isContact = (url: string) => /^(?:mailto|tel):/i.test(url);
const isWebPage = (url: string) => /^https?:/i.test(url);

/**
 * Gives the function that shows a page outside the app without leaving it. It never fails, and ends when the user
 * has closed the page; `onDone` hears of nothing else. A mail or a call begins in the phone's own app for it.
 */
export function useOpenInAppLink({ inAppBrowserOptions = {} }: Options = {}) {
  const { colors } = useTheme();
  const { showErrorWithNetworkCheck } = useToast();

  const { send } = useActions(() => ({
    async openInAppLink(url: string, onDone?: () => void) {
      if (isContact(url) || (isWebPage(url) && !(await hasInAppBrowser()))) return openElsewhere(url);
      const { animated: _, modalEnabled: __, ...look } = inAppBrowserOptions;
      try {
        const wasShown = await openInAppBrowser(url, {
          dismissButtonStyle: "close",
          readerMode: false,
          toolbarColor: colors["bg-fill"],
          controlsColor: colors.text,
          secondaryToolbarColor: colors.text,
          showTitle: true,
          enableBarCollapsing: true,
          enableDefaultShareMenuItem: true,
          ...look,
        });
        if (!wasShown) return;
      } catch (error) {
        showErrorWithNetworkCheck();
        const shown = redactSecrets(url);
        bugsnag.error(new Error(`Error opening url in inAppBrowser: ${shown}`, { cause: error }));
        return;
      }
      onDone?.();
    },
  }));

  async function openElsewhere(url: string) {
    try {
      await openInOtherApp(url);
    } catch (error) {
      log(error instanceof Error ? error : new Error(String(error)), {
        info: "Failed to open URL in external app",
        url,
      });
      showErrorWithNetworkCheck();
    }
  }
  return send.openInAppLink;
}
