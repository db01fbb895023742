import { getLaunchUrl } from "@/platform/incomingLinks";

let launchUrl: Promise<string | undefined> | undefined;

/** The link that the app was opened with, if there was one. */
export function getInitialDeepLink() {
  launchUrl ??= getLaunchUrl();
  return launchUrl;
}

/** Called at sign-out: the next one to ask gets what the system says then. */
export function resetInitialLaunchCache() {
  launchUrl = undefined;
}
