import { hasAppFor, openInOtherApp } from "@/platform/otherApps";

/** Opens an address in the browser, or in the app that it belongs to. */
export const openURL = (url: string) => openInOtherApp(url);

/** Every phone has a browser, but not all tell of it. */
export const canOpenURL = async (url: string) =>
  /^https?:/i.test(url) || hasAppFor(url.slice(0, url.indexOf(":")));
