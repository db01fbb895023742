import { useUrlNavigationHandler } from "@/navigation/links/openUrl";
import type { FormattedNotification } from "./formattedNotification";

/** The user has left something in a cart. */
export function useAbandonedCartNotification() {
  const openUrl = useUrlNavigationHandler();
  return ({ foreground }: FormattedNotification) => {
    if (!foreground) return openUrl({ url: "tovoapp://bag", fromDeeplink: true });
  };
}
