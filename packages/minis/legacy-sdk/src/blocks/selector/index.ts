export * from "./BundleSelector";
export type {
  BundleSelectorItem,
  BundleSelectorOption,
  BundleSelectorOptionAvailability,
} from "./selection";
