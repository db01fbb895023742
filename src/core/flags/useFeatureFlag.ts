import { useMemo } from "react";
import { type FlagState, useEffectiveFeatureFlagState } from "./flagState";
import { type Experiment, type FeatureFlag, Variant } from "./ids";

interface Options {
  /** For an experiment: the variant that counts as on; else the usual treatment. */
  expVariant?: Variant;
  /** The answer while the flags are unknown. Code that runs during the start needs one. */
  valueIfUninitialized?: boolean;
}

export class FeatureFlagsUninitializedError extends Error {
  override name = "FeatureFlagsUninitializedError";
  constructor(id: string) {
    super(
      `[useFeatureFlag('${id}')]: Feature flags were accessed before they had the chance to be initialized.`,
    );
  }
}

function isOn(
  state: FlagState | undefined,
  id: FeatureFlag | Experiment,
  { expVariant = Variant.Treatment, valueIfUninitialized }: Options = {},
) {
  if (state) return state.features.includes(id) || state.experiments.includes(`${id}=${expVariant}`);
  if (valueIfUninitialized === undefined) throw new FeatureFlagsUninitializedError(id);
  return valueIfUninitialized;
}

/** For several checks, or one that comes later. Another function whenever the flags change. */
export function useFeatureFlagChecker() {
  const state = useEffectiveFeatureFlagState();
  return useMemo(
    () => (id: FeatureFlag | Experiment, options?: Options) => isOn(state, id, options),
    [state],
  );
}

/** Throws while the flags are unknown, unless `valueIfUninitialized` says what to do then. */
export const useFeatureFlag = (id: FeatureFlag | Experiment, options?: Options) =>
  useFeatureFlagChecker()(id, options);
