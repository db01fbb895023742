// TODO(flags): the other flags and the experiments.
export const FeatureFlag = {
  InternalTools: "f_609e6fef",
} as const;
export type FeatureFlag = (typeof FeatureFlag)[keyof typeof FeatureFlag];
