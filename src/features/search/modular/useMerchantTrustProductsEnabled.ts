import { Experiment, Variant } from "@/core/flags/ids";
import { useExperimentAssignment } from "@/core/flags/useExperimentAssignment";

/** Products with more about their stores. TODO(search): the report that the user has seen them. */
export const useMerchantTrustProductsEnabled = () => ({
  isTreatment: useExperimentAssignment(Experiment.MerchantTrustProducts) === Variant.Treatment,
});
