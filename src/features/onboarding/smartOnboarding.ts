import { getOnboardingState, ONBOARDING_STATE_KEY, type OnboardingState } from "@/core/onboardingState";
import { setPersistedState } from "@/core/storage/persistedState";

const setState = (state: OnboardingState) => setPersistedState(ONBOARDING_STATE_KEY, state);

// TODO(onboarding): the server's steps.

export const didSmartOnboardingEnded = async () => (await getOnboardingState()) === "completed";

export const endSmartOnboarding = () => setState("completed");

/** For whoever uses the app next. */
export const useSmartOnboardingReset = () => ({ resetSmartOnboarding: () => setState("notStarted") });
