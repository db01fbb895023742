import { addScreenshotListener } from "expo-screen-capture";

/**
 * Calls back when the user takes a picture of the screen. Gives back the function that ends it. Androids before
 * version 14 tell only apps that may read the user's photos, which this one doesn't ask for.
 */
export function observeScreenshots(listener: () => void) {
  const subscription = addScreenshotListener(listener);
  return () => subscription.remove();
}
