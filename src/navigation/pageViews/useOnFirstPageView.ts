import { useFocusEffect, useRoute } from "@react-navigation/native";
import { useCallback, useRef } from "react";
import { useActions } from "@/core/state/hooks";

const reportedRoutes = new Set<string>();

/** Whether the screen has reported its first page view. The navigation reports those that follow. */
export const isFirstPageViewReported = (routeKey: string) => reportedRoutes.has(routeKey);

/** For a screen that reports its first page view itself: calls back once that has begun. */
export function useOnFirstPageView(report: () => void) {
  const { key } = useRoute();
  const isReported = useRef(false);
  const { send } = useActions(() => ({
    reportOnce() {
      isReported.current = true;
      reportedRoutes.add(key);
      report();
    },
  }));
  // Not as it mounts: it can lie under the page that a link has opened.
  useFocusEffect(
    useCallback(() => {
      if (isReported.current) return;
      // The navigation begins the new page view only after the screen's own effects.
      const timer = setTimeout(send.reportOnce);
      return () => clearTimeout(timer);
    }, [send]),
  );
}
