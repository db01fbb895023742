import { useMemo } from "react";
import { Experiment, Variant } from "@/core/flags/ids";
import { useExperimentAssignment } from "@/core/flags/useExperimentAssignment";
import { useExperimentExposure } from "@/network/flags/useExperimentExposure";

/** Whether stores show their dynamic page. The operations tell that the user has come to see the difference. */
export function useDynamicStoreV1Experiment() {
  const condensed = useExperimentAssignment(Experiment.DynamicStoreCondensed);
  const noForYou = useExperimentAssignment(Experiment.DynamicStoreNoForYou);
  const syncExposure = useExperimentExposure();
  return useMemo(
    () => ({
      enabled: [condensed, noForYou].includes(Variant.Treatment),
      syncExperimentExposureCondensed: () =>
        syncExposure(condensed ? [Experiment.DynamicStoreCondensed] : undefined),
      syncExperimentExposureNoForYou: () =>
        syncExposure(noForYou ? [Experiment.DynamicStoreNoForYou] : undefined),
    }),
    [condensed, noForYou, syncExposure],
  );
}
