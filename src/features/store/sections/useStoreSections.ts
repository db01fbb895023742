import { useMemo } from "react";
import { useStoreScreenContext } from "@/features/store/page/context";
import { getRezeReviewsAnalytics } from "@/features/store/page/reviewsAnalytics";
import { isRenderableStoreSection } from "./storeSections";
import { useSettledSections } from "./useSettledSections";

/** The sections that the store's page shows, in the server's order, and what each of them gets. */
export function useStoreSections() {
  const store = useStoreScreenContext();
  const sections = store.sections.value;
  const pageData = store.pageData.value;
  const analytics = store.reze.value?.productReviewAnalytics;
  const { renderable, model } = useMemo(() => {
    const reviewsAnalytics = getRezeReviewsAnalytics(analytics);
    return {
      renderable: sections.filter((section) => isRenderableStoreSection(section, reviewsAnalytics)),
      model: { pageData, reviewsAnalytics },
    };
  }, [sections, pageData, analytics]);
  return { sections: useSettledSections(renderable), model };
}
