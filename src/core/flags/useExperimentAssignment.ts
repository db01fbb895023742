import { useMemo } from "react";
import { type FlagState, useEffectiveFeatureFlagState } from "./flagState";
import type { Experiment, Variant } from "./ids";

function variantIn(state: FlagState | undefined, experiment: Experiment) {
  const assignment = state?.experiments.find((entry) => entry.startsWith(`${experiment}=`));
  return assignment?.slice(experiment.length + 1);
}

interface VariantChecker {
  (experiment: Experiment, fallback: Variant): string;
  (experiment: Experiment, fallback?: Variant): string | undefined;
}

/** For several lookups, or one that comes later. Another function whenever the flags change. */
export function useExperimentVariantChecker() {
  const state = useEffectiveFeatureFlagState();
  return useMemo(
    () => ((experiment, fallback) => variantIn(state, experiment) ?? fallback) as VariantChecker,
    [state],
  );
}

/** The user's variant; the fallback for those who take no part and while the flags are unknown. */
export function useExperimentAssignment(experiment: Experiment, fallback: Variant): string;
export function useExperimentAssignment(experiment: Experiment, fallback?: Variant): string | undefined;
export function useExperimentAssignment(experiment: Experiment, fallback?: Variant) {
  return useExperimentVariantChecker()(experiment, fallback);
}
