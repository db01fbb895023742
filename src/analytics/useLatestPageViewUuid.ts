import { NavigationRouteContext } from "@react-navigation/native";
import { useCallback, useContext, useSyncExternalStore } from "react";
import { useCurrentPageData } from "@/core/currentPage/context";

/** The page view of the screen around the caller, which begins anew whenever the user comes back to it. */
export function useLatestPageViewUuid() {
  const page = useCurrentPageData();
  const route = useContext(NavigationRouteContext);
  const subscribe = useCallback(
    (changed: () => void) => {
      const ends = [page.pageViewUuidSignal, page.pageViewCount].map((each) => each.subscribe(changed));
      return () => {
        for (const end of ends) end();
      };
    },
    [page],
  );
  const read = () => page.getPageViewUuid(route?.key);
  return useSyncExternalStore(subscribe, read, read);
}
