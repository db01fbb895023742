import type { UserOnboardingEntryPointEnum, UserOnboardingStepEnum } from "@app/schema";
import { batch, signal } from "@preact/signals-react";
import { isEqual } from "es-toolkit/predicate/isEqual";

interface RunningStep {
  /** No other step has it, nor one of a former run: by it the host knows what comes too late. */
  number: number;
  stepName?: UserOnboardingStepEnum;
  /** The step before. */
  completedStepName?: UserOnboardingStepEnum;
  onboardingEntryPoint?: UserOnboardingEntryPointEnum;
  /** Behind this one, as the server last said. */
  remainingStepsCount: number;
  /** Of the whole run, once the server has told. */
  totalStepsCount?: number;
}

export const runningStep = signal<RunningStep>({ number: 0, remainingStepsCount: 0 });
/** What the step has for its screen. */
export const publishedProps = signal<object>({});
const areButtonsLocked = signal(false);
/** The overlay covers the steps. */
const isLoading = signal(false);

export const isRunning = (number: number) => runningStep.peek().number === number;

/** From now on this step runs. What isn't given stays as it was. */
export function beginStep(step: Partial<Omit<RunningStep, "number">>) {
  batch(() => {
    const former = runningStep.peek();
    runningStep.value = { ...former, ...step, number: former.number + 1 };
    publishedProps.value = {};
  });
}

/** No step runs any more, and no answer that is still to come moves anybody. */
export function endRun() {
  batch(() => {
    runningStep.value = { number: runningStep.peek().number + 1, remainingStepsCount: 0 };
    publishedProps.value = {};
    areButtonsLocked.value = false;
    isLoading.value = false;
  });
}

export function publishProps(props: object) {
  if (!isEqual(props, publishedProps.peek())) publishedProps.value = props;
}

export const setButtonsDisabled = (areDisabled: boolean) => {
  areButtonsLocked.value = areDisabled;
};

export const showLoadingOverlay = (isShown: boolean) => {
  isLoading.value = isShown;
};

/** Whether the loading overlay covers the onboarding's screens. */
export const useTransitionState = () => ({ isLoading: isLoading.value });

/** For the buttons of a step, which nobody may press twice. */
export const useDisableButtons = () => ({
  buttonsDisabled: isLoading.value || areButtonsLocked.value,
  setButtonsDisabled,
});
