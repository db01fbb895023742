import { useEffect } from "react";
import { Experiment, Variant } from "@/core/flags/ids";
import { useExperimentAssignment } from "@/core/flags/useExperimentAssignment";
import { useExperimentExposure } from "@/network/flags/useExperimentExposure";

const REPORTED = [Experiment.TrackingTab];

/** Whether the orders tab is a feed. Who decides by it what the user sees reports that. */
export function useTrackingTabEnabled(isReported: boolean) {
  const variant = useExperimentAssignment(Experiment.TrackingTab);
  const reportExposure = useExperimentExposure();
  useEffect(() => {
    if (isReported && variant) reportExposure(REPORTED);
  }, [isReported, variant, reportExposure]);
  return { enabled: variant === Variant.TreatmentA, variant };
}
