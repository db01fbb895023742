import { useCallback } from "react";
import { useCurrentPageData } from "@/core/currentPage/context";
import type { AppEvent } from "./events";
import { analyticsReporter } from "./quillet/pipeline/reporter";

/** Reports what happens on the current page. Never fails and never makes the caller wait. */
export function useQuillet() {
  const page = useCurrentPageData();
  const reportEvent = useCallback(
    (event: AppEvent) =>
      analyticsReporter.reportEvent(event, {
        page: {
          pageType: page.getPageType(),
          pageValue: page.getPageValue(),
          pageViewUuid: page.getPageViewUuid(),
        },
      }),
    [page],
  );
  return { reportEvent, page };
}
