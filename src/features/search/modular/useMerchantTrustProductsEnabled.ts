import { Experiment, Variant } from "@/core/flags/ids";
import { useExperimentAssignment } from "@/core/flags/useExperimentAssignment";
import { useActions } from "@/core/state/hooks";
import { useExperimentExposure } from "@/network/flags/useExperimentExposure";

/** Products with more about their stores. */
export function useMerchantTrustProductsEnabled() {
  const reportExposure = useExperimentExposure();
  const { send } = useActions(() => ({
    /** For the screens whose results look otherwise by it. */
    expose: () => reportExposure([Experiment.MerchantTrustProducts]),
  }));
  return {
    isTreatment:
      useExperimentAssignment(Experiment.MerchantTrustProducts, Variant.Control) === Variant.Treatment,
    expose: send.expose,
  };
}
