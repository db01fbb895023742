import { useEffect, useRef } from "react";
import { analyticsSharedPayload } from "@/analytics/payload/sharedPayload";
import { useQuillet } from "@/analytics/useQuillet";
import { useEffectiveFeatureFlagState } from "@/core/flags/flagState";

/** Lets analytics events tell which experiments the user is in. Mounted once, for the life of the app. */
export function AnalyticsReporterExperimentsSetter() {
  const experiments = useEffectiveFeatureFlagState()?.experiments.join(",") ?? "";
  const { reportEvent } = useQuillet();
  const isReported = useRef(false);
  useEffect(() => {
    analyticsSharedPayload.setExperimentFlags(experiments);
    if (!experiments || isReported.current) return;
    isReported.current = true;
    reportEvent({ type: "global_values" });
  }, [experiments, reportEvent]);
  return null;
}
