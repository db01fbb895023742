import { Experiment, FeatureFlag, Variant } from "@/core/flags/ids";
import { useExperimentAssignment } from "@/core/flags/useExperimentAssignment";
import { useFeatureFlag } from "@/core/flags/useFeatureFlag";

const useIsTreated = (experiment: Experiment) => useExperimentAssignment(experiment) === Variant.Treatment;

/** Cards of varying heights. With them the search tab belongs to the dynamic tab bar. */
export const useDynamicHeightsEnabled = () => ({
  dynamicHeightsEnabled: useIsTreated(Experiment.DynamicHeights),
});

/** Home in the dark theme. */
export function useDarkModeEnabled() {
  const isOn = useFeatureFlag(FeatureFlag.DarkMode, { valueIfUninitialized: false });
  const { dynamicHeightsEnabled } = useDynamicHeightsEnabled();
  return { isDarkModeEnabled: isOn && dynamicHeightsEnabled };
}

/** The shopping agent with a tab of its own. */
export function useNativeAgent() {
  const isOn = useFeatureFlag(FeatureFlag.NativeAgent, { valueIfUninitialized: false });
  const isTreated = useIsTreated(Experiment.NativeAgent);
  return isOn || isTreated;
}

/** The tab bar that carries the search input, in place of the floating one. */
export function useDynamicBottomTabBar() {
  const isTreated = useIsTreated(Experiment.DynamicTabBar);
  const isNativeAgentEnabled = useNativeAgent();
  const { dynamicHeightsEnabled } = useDynamicHeightsEnabled();
  return { isEnabled: isTreated || isNativeAgentEnabled || dynamicHeightsEnabled };
}
