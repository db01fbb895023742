import { Experiment, Variant } from "@/core/flags/ids";
import { useExperimentAssignment } from "@/core/flags/useExperimentAssignment";
import { useActions } from "@/core/state/hooks";
import { useExperimentExposure } from "@/network/flags/useExperimentExposure";

/** Whether stores' pages load as soon as the way to them is seen. */
export function useStorefrontWebViewPreloadExperiment() {
  const assignment = useExperimentAssignment(Experiment.StorefrontPreload);
  const expose = useExperimentExposure();
  const { send } = useActions(() => ({
    syncExperimentExposure: () => assignment && expose([Experiment.StorefrontPreload]),
  }));
  return {
    enabled: assignment === Variant.Treatment,
    syncExperimentExposure: send.syncExperimentExposure,
  };
}
