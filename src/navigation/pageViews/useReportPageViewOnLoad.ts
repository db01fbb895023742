import { useEffect } from "react";
import { useQuillet } from "@/analytics/useQuillet";
import type { PageType } from "@/core/currentPage/pageType";
import { useActions } from "@/core/state/hooks";

/** For a page that only its own content can name: reports its page view, once. */
export function useReportPageViewOnLoad(pageType: PageType, pageValue?: string) {
  const { reportEvent, page } = useQuillet();

  const { send } = useActions(() => ({
    report() {
      page.setPageType(pageType);
      page.setPageValue(pageValue);
      reportEvent({
        type: "page_load",
        previousPageType: page.getReferralPageType(),
        previousPageValue: page.getReferralPageValue(),
        previousPageViewUuid: page.getReferralPageViewUuid(),
      });
    },
  }));

  useEffect(() => {
    // The navigation tells of a new screen only after the screen's own effects.
    const timer = setTimeout(send.report);
    return () => clearTimeout(timer);
  }, [send]);
}
