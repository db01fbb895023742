import type { FeatureFlag } from "./ids";

interface Options {
  expVariant?: string;
  valueIfUninitialized?: boolean;
}

// TODO(flags): answers as if the flags were not fetched yet.
export const useFeatureFlag = (_flag: FeatureFlag, { valueIfUninitialized = false }: Options = {}) =>
  valueIfUninitialized;
