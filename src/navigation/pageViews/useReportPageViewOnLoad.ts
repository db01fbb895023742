import { useQuillet } from "@/analytics/useQuillet";
import type { PageType } from "@/core/currentPage/pageType";
import { useOnFirstPageView } from "./useOnFirstPageView";

/** For a page that only its own content can name: reports its page view, once. */
export function useReportPageViewOnLoad(pageType: PageType, pageValue?: string) {
  const { reportEvent, page } = useQuillet();
  useOnFirstPageView(() => {
    page.setPageType(pageType);
    page.setPageValue(pageValue);
    reportEvent({
      type: "page_load",
      previousPageType: page.getReferralPageType(),
      previousPageValue: page.getReferralPageValue(),
      previousPageViewUuid: page.getReferralPageViewUuid(),
    });
  });
}
