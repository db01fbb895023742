import {
  dismissBrowser,
  openBrowserAsync,
  type WebBrowserOpenOptions,
  type WebBrowserPresentationStyle,
} from "expo-web-browser";
import { AppState, StatusBar } from "react-native";
import { observeAppActivity } from "@/platform/appState";

export interface BrowserLook extends Omit<WebBrowserOpenOptions, "presentationStyle"> {
  /** Only iPhones know other ways than one. */
  modalPresentationStyle?: "fullScreen" | "pageSheet";
}

/**
 * Shows a web page over the app, and is done when the user has closed it: true, unless another page was open already.
 * Rejects all but web addresses: they come from servers and links, and a browser runs "javascript:" with the app's
 * tokens in reach.
 */
export async function openInAppBrowser(url: string, { modalPresentationStyle, ...look }: BrowserLook = {}) {
  if (!/^https?:\/\//i.test(url)) throw new Error("Not a web address");
  // Browsers have no status bar.
  const statusBar = StatusBar.pushStackEntry?.({ barStyle: "dark-content", animated: true });
  try {
    const result = await openBrowserAsync(url, {
      ...look,
      ...(modalPresentationStyle && {
        presentationStyle: modalPresentationStyle as WebBrowserPresentationStyle,
      }),
    });
    // Android tells only that the page is there.
    if (result?.type === "opened") await comeBack();
    return result?.type !== "locked";
  } finally {
    if (statusBar) StatusBar.popStackEntry(statusBar);
  }
}

/** Waits until the user has left the app and is there again. */
function comeBack() {
  let hasLeft = AppState.currentState !== "active";
  return new Promise<void>((resolve) => {
    const stop = observeAppActivity((state) => {
      if (state === "active" && hasLeft) {
        stop();
        resolve();
      }
      hasLeft ||= state !== "active";
    });
  });
}

/** Closes the page that lies over the app, if there is one. Android does so by itself. */
export async function closeInAppBrowser() {
  try {
    await dismissBrowser();
  } catch {
    // Nothing was open.
  }
}
