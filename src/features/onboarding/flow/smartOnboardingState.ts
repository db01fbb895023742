import { UserOnboardingStepEnum } from "@app/schema";
import { setPersistedOnboardingEntryPoint, storeOnboardingState } from "@/core/onboardingState";
import { getPersistedState, setPersistedState } from "@/core/storage/persistedState";
import { endRun } from "./flowState";

// What is kept of the onboarding, so that who closes the app in the middle goes on where they were.

export const UserOnboardingLocalState = { SMART_ONBOARDING_ENDED: "SMART_ONBOARDING_ENDED" } as const;

type LocalState = UserOnboardingStepEnum | typeof UserOnboardingLocalState.SMART_ONBOARDING_ENDED;

const LOCAL_STATE_KEY = "smartOnboardingState";
const STEPS_COUNT_KEY = "onboardingStepsCount";
const WEB_SIGN_IN_SKIPPED_KEY = "hasWebSignInBeenSkipped";

/** The step that the server named last, or that there is none any more. */
export const smartOnboardingState = () => getPersistedState<LocalState>(LOCAL_STATE_KEY);

export const setSmartOnboardingState = (state: LocalState | null) =>
  setPersistedState(LOCAL_STATE_KEY, state);

export const didSmartOnboardingEnded = async () =>
  (await smartOnboardingState()) === UserOnboardingLocalState.SMART_ONBOARDING_ENDED;

interface StepsCount {
  total: number;
  remaining: number;
}

export const getStepsCount = () => getPersistedState<StepsCount>(STEPS_COUNT_KEY);
export const setStepsCount = (count: StepsCount | null) => setPersistedState(STEPS_COUNT_KEY, count);

/** Who has closed the wallet's sign-in once may also go on without it. */
export const getHasWebSignInBeenSkipped = async () =>
  (await getPersistedState<boolean>(WEB_SIGN_IN_SKIPPED_KEY)) ?? false;
export const setHasWebSignInBeenSkipped = (isSkipped: boolean) =>
  setPersistedState(WEB_SIGN_IN_SKIPPED_KEY, isSkipped);

const { AUTOMATIC_LOGIN, AUTOMATION, DELAYED_AUTOMATION, EASY_LOGIN } = UserOnboardingStepEnum;
const { EMAIL_VERIFICATION, ENABLE_PUSH, SIGN_IN, START, UPDATE_EMAIL } = UserOnboardingStepEnum;

/** Steps of earlier versions of the app, and where those begin who were at one. */
export const deprecatedStepsMap: { [step: string]: UserOnboardingStepEnum } = {
  [AUTOMATIC_LOGIN]: START,
  [AUTOMATION]: START,
  [DELAYED_AUTOMATION]: START,
  [EASY_LOGIN]: START,
  [EMAIL_VERIFICATION]: START,
  [ENABLE_PUSH]: START,
  [SIGN_IN]: START,
  [UPDATE_EMAIL]: START,
};

/** For whoever uses the app next. */
export const useSmartOnboardingReset = () => ({ resetSmartOnboarding });

function resetSmartOnboarding() {
  endRun();
  storeOnboardingState("notStarted");
  setSmartOnboardingState(null);
  setPersistedOnboardingEntryPoint(null);
  setStepsCount(null);
}
