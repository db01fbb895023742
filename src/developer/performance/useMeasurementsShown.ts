import { isGrayApp } from "@/core/build";
import { FeatureFlag } from "@/core/flags/ids";
import { useFeatureFlag } from "@/core/flags/useFeatureFlag";
import { usePersistedState } from "@/core/storage/usePersistedState";

/** Whether the user may see how the app does. */
export const useMayMeasure = () =>
  useFeatureFlag(FeatureFlag.InternalTools, { valueIfUninitialized: false }) || isGrayApp();

/** The developer menu's switch, for those who may use internal tools. */
export function useMeasurementsShown() {
  const [isSwitchedOn] = usePersistedState<boolean>("apdexVisualizerEnabled");
  const mayMeasure = useMayMeasure();
  return Boolean(isSwitchedOn) && mayMeasure;
}
