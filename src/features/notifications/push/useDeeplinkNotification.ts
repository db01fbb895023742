import { useUrlNavigationHandler } from "@/navigation/links/openUrl";
import type { FormattedNotification } from "./formattedNotification";

/** Leads wherever its sender wants, within the app. */
export function useDeeplinkNotification() {
  const openUrl = useUrlNavigationHandler();
  return ({ data: { deeplink_path: path }, foreground }: FormattedNotification) => {
    if (path && !foreground) return openUrl({ url: `brisko://${path}`, fromDeeplink: true });
  };
}
