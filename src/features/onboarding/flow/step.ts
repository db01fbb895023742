import type {
  UserOnboardingStepEnum,
  UserOnboardingStepReasonEnum,
  UserOnboardingStepResultEnum,
} from "@app/schema";
import type { StackScreenName } from "@/navigation/stacks/registry";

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

/** What the host gives to every step. */
export interface StepComponentProps {
  /** Ends the step; the server names the next. A second call while one is under way does nothing. */
  onCompleteStep: (completion: StepCompletion) => Promise<void>;
  /** For steps that show their screen themselves: it is on the way. */
  onStepReady: () => Promise<void>;
  navigateTo: (
    route: StackScreenName | `SmartOnboarding.${string}`,
    mode: "navigate",
    params?: object,
  ) => void;
  buttonsDisabled: boolean;
  setButtonsDisabled: (isDisabled: boolean) => void;
  totalStepsCount?: number;
  remainingStepsCount: number;
  completedStepName?: UserOnboardingStepEnum;
}

/** What a step tells the host each time it renders. All other fields go to its screen. */
export interface StepSetup {
  /** Runs once, when the step has begun. */
  onStart?: () => void;
  /** Plays the step's exit, and tells `transitionOutEnd` when it is over. */
  onTransitionOut?: () => void;
  initialScreen?: `SmartOnboarding.${string}`;
  /** The step shows its screen itself, by `navigateTo` and `onStepReady`. */
  lazyLoading?: boolean;
  stepName?: UserOnboardingStepEnum;
  [prop: string]: unknown;
}
