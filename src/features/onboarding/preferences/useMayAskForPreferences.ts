import type { UserOnboardingStepEnum } from "@app/schema";
import { FeatureFlag } from "@/core/flags/ids";
import { useFeatureFlagChecker } from "@/core/flags/useFeatureFlag";
import { getPersistedState, setPersistedState } from "@/core/storage/persistedState";
import { isSmartOnboardingBrandUpliftStep } from "../flow/endSteps";

const KEY = "hasBeenAskedForGenderPreferences";

/** Whoever uses the phone next isn't asked again. */
export const rememberPreferencesQuestion = () => setPersistedState(KEY, true);

/** Gives the function that tells whether the user is asked what they shop for before they come home. */
export function useMayAskForPreferences() {
  const isFlagOn = useFeatureFlagChecker();
  return async (completedStep: UserOnboardingStepEnum) =>
    isFlagOn(FeatureFlag.GenderPreferences, { valueIfUninitialized: false }) &&
    !isSmartOnboardingBrandUpliftStep(completedStep) &&
    !(await getPersistedState<boolean>(KEY));
}
