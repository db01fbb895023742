import type { UserOnboardingEntryPointEnum } from "@app/schema";
import { getPersistedState } from "@/core/storage/persistedState";

export type OnboardingState = "notStarted" | "getStarted" | "completed";

export const ONBOARDING_STATE_KEY = "persistent_onboarding_state_key";

/** How far this user has come with onboarding. */
export const getOnboardingState = async () =>
  (await getPersistedState<OnboardingState>(ONBOARDING_STATE_KEY)) ?? "notStarted";

let isRunning = false;

/** Whether the user is going through the smart onboarding now. */
export const isSmartOnboarding = () => isRunning;

/** Told by the smart onboarding when it begins and ends. */
export function setSmartOnboarding(isOnboarding: boolean) {
  isRunning = isOnboarding;
}

/** Where in the app the user began onboarding. */
// TODO(onboarding): stores it, and drops it at the end.
export const getPersistedOnboardingEntryPoint = () =>
  getPersistedState<UserOnboardingEntryPointEnum>("onboardingEntryPoint");
