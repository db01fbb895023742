import type { UserOnboardingEntryPointEnum } from "@app/schema";
import { getPersistedState, setPersistedState } from "@/core/storage/persistedState";

export type OnboardingState = "notStarted" | "getStarted" | "completed";

const STATE_KEY = "persistent_onboarding_state_key";
const ENTRY_POINT_KEY = "onboardingEntryPoint";

/** How far this user has come with onboarding. */
export const getOnboardingState = async () =>
  (await getPersistedState<OnboardingState>(STATE_KEY)) ?? "notStarted";

/** `usePersistentOnboarding` tells the server too, and never goes back. */
export const storeOnboardingState = (state: OnboardingState) => setPersistedState(STATE_KEY, state);

let isRunning = false;

/** Whether the user is going through the smart onboarding now. */
export const isSmartOnboarding = () => isRunning;

/** Told by the smart onboarding when its screens come and go. */
export function setSmartOnboarding(isOnboarding: boolean) {
  isRunning = isOnboarding;
}

/** Where in the app the user began the onboarding that isn't over yet. */
export const getPersistedOnboardingEntryPoint = () =>
  getPersistedState<UserOnboardingEntryPointEnum>(ENTRY_POINT_KEY);

export const setPersistedOnboardingEntryPoint = (entryPoint: UserOnboardingEntryPointEnum | null) =>
  setPersistedState(ENTRY_POINT_KEY, entryPoint);
