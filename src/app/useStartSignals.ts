import { useEffect } from "react";
import { safeFireAndForget } from "@/core/crash/bugsnag";
import { whenIdle } from "@/core/lib/whenIdle";
import { getStatsTagsForSetupTrackGCType } from "@/observability/instrumentation/appRoot";
import { healthCheck, increment } from "@/observability/metrics";
import { AcceptedMetric } from "@/observability/metrics/acceptedMetrics";
import { CollapsibleManager } from "@/shared/components/collapsible/CollapsibleManager";

/** Reports that this build starts, and prepares what the first screens read. */
export function useStartSignals() {
  useEffect(() => {
    healthCheck("health_check");
    safeFireAndForget(CollapsibleManager.init);
    getStatsTagsForSetupTrackGCType().then(
      (tags) => whenIdle(() => increment(AcceptedMetric.SetupTrackGCType, tags)),
      () => undefined, // Not every engine tells.
    );
  }, []);
}
