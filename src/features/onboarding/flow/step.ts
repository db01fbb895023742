import {
  type UserOnboardingStepEnum,
  UserOnboardingStepReasonEnum,
  UserOnboardingStepResultEnum,
} from "@app/schema";

export type OnboardingRoute = `SmartOnboarding.${string}`;

export interface StepCompletion {
  completedStepName: UserOnboardingStepEnum;
  /** "NO_REASON" unless given. */
  reason?: UserOnboardingStepReasonEnum;
  /** "SUCCESS" unless given. */
  result?: UserOnboardingStepResultEnum;
  /** Whether the overlay shows while the server is asked; it does unless told otherwise. */
  showLoading?: boolean;
  keychainEmailPresent?: boolean;
  ospOrderPresent?: boolean;
  pushNotificationsEnabled?: boolean;
}

/** How a step ends that the user goes past. */
export const bySkipping = {
  reason: UserOnboardingStepReasonEnum.USER_SKIPPED,
  result: UserOnboardingStepResultEnum.SKIPPED,
  showLoading: false,
} as const;

/** What the host gives to every step. */
export interface StepComponentProps {
  /** Ends the step; the server names the next. Only the first call counts, and none once another step runs. */
  onCompleteStep: (completion: StepCompletion) => Promise<void>;
  /** For steps that show their screen themselves: it is on the way. */
  onStepReady: () => void;
  /** Shows one of the onboarding's screens in place of the one before. */
  navigateTo: (route: OnboardingRoute, mode: "navigate", params?: object) => void;
  buttonsDisabled: boolean;
  setButtonsDisabled: (isDisabled: boolean) => void;
  totalStepsCount?: number;
  remainingStepsCount: number;
  completedStepName?: UserOnboardingStepEnum;
}

/** What a step tells the host each time it renders. All other fields go to its screen, see `useStepProps`. */
export interface StepSetup {
  /** Runs once, when the step has begun. */
  onStart?: () => unknown;
  /** Plays the step's exit. The next step waits until it is over, a second at most. */
  onTransitionOut?: () => unknown;
  initialScreen?: OnboardingRoute;
  /** The step shows its screen itself, by `navigateTo` and `onStepReady`. */
  lazyLoading?: boolean;
  stepName?: UserOnboardingStepEnum;
  [prop: string]: unknown;
}
