import { safeFireAndForget } from "@/core/crash/bugsnag";
import { getLaunchUrl, onIncomingUrl } from "@/platform/incomingLinks";
import { storeAdClick } from "./storedAdClicks";

/**
 * Keeps the ad clicks that the system hands to the app, from its first moment on: they are reported once the
 * user's flags are known. Only for iOS. Android hands over the launch's link again when the app is reopened from
 * the list of recent ones, and browsers with each reload.
 */
export function keepAdClicks() {
  safeFireAndForget(() => storeAdClick(getLaunchUrl()));
  onIncomingUrl((url) => safeFireAndForget(() => storeAdClick(url)));
}
