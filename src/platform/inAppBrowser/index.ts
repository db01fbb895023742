import { dismissBrowser, openBrowserAsync } from "expo-web-browser";

/** Shows a web page over the app. On iOS it is done when the user has closed the page. */
export async function openInAppBrowser(url: string) {
  await openBrowserAsync(url);
}

/** Closes the page that lies over the app, if there is one. Android does so by itself. */
export async function closeInAppBrowser() {
  try {
    await dismissBrowser();
  } catch {
    // Nothing was open.
  }
}
