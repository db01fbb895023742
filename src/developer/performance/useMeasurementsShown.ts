import { isGrayApp } from "@/core/build";
import { FeatureFlag } from "@/core/flags/ids";
import { useFeatureFlag } from "@/core/flags/useFeatureFlag";
import { usePersistedState } from "@/core/storage/usePersistedState";

/** The developer menu's switch, for those who may use internal tools. */
export function useMeasurementsShown() {
  const [isSwitchedOn] = usePersistedState<boolean>("apdexVisualizerEnabled");
  const mayUseTools = useFeatureFlag(FeatureFlag.InternalTools, { valueIfUninitialized: false });
  return Boolean(isSwitchedOn) && (mayUseTools || isGrayApp());
}
