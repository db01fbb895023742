import { distribution } from "@/observability/metrics";
import { AcceptedMetric } from "@/observability/metrics/acceptedMetrics";
import type { PageCallback } from "./pagePerformance";

export const handlePageInteractive: PageCallback = (_, { interactiveTime, pageType }) => {
  if (interactiveTime === undefined || !pageType) return;
  distribution(AcceptedMetric.PerformanceNavigationToInteractiveInferred, interactiveTime, { pageType });
};

export const handlePageComplete: PageCallback = (_, { networkCompleteTime, startMark, pageType }) => {
  if (!networkCompleteTime || !pageType) return;
  distribution(AcceptedMetric.PerformanceNavigationToComplete, networkCompleteTime - startMark, { pageType });
};
