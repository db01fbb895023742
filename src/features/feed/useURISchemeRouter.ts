import { useCallback } from "react";
import { useUrlNavigationHandler } from "@/navigation/links/openUrl";

/** Opens the link of a server action in the app. An action without one is no error; a failed opening is. */
export function useURISchemeRouter() {
  const openUrl = useUrlNavigationHandler();
  return useCallback(
    async ({ url }: { url?: string | null }) => {
      if (url) await openUrl({ url });
    },
    [openUrl],
  );
}
