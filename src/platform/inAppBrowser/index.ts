import { dismissBrowser, openBrowserAsync } from "expo-web-browser";

/**
 * Shows a web page over the app. On iOS it is done when the user has closed the page. Rejects all but web
 * addresses: they come from servers and links, and a browser runs "javascript:" with the app's tokens in reach.
 */
export async function openInAppBrowser(url: string) {
  if (!/^https?:\/\//i.test(url)) throw new Error("Not a web address");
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
