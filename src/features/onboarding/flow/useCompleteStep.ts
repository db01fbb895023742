import { useApolloClient } from "@apollo/client/react";
import {
  UserOnboardingStepEnum,
  UserOnboardingStepReasonEnum,
  UserOnboardingStepResultEnum,
} from "@app/schema";
import { useRef } from "react";
import { SmartOnboardingInteraction } from "@/analytics/vocabulary";
import { useCurrentPageData } from "@/core/currentPage/context";
import { setPersistedOnboardingEntryPoint } from "@/core/onboardingState";
import { useActions } from "@/core/state/hooks";
import { useShowRoot } from "@/navigation/useShowRoot";
import { isBrandedTransitionVisible, showBrandedTransition } from "../overlays/brandedTransition";
import { useMayAskForPreferences } from "../preferences/useMayAskForPreferences";
import { useShoppingPreferencesFlow } from "../preferences/useShoppingPreferencesFlow";
import { endStepOf, isFromInsideTheApp, isSmartOnboardingEndStep, leadsHome, rootRouteOf } from "./endSteps";
import { fetchNextStep, type NextStep } from "./fetchNextStep";
import { beginStep, isRunning, runningStep, setButtonsDisabled, showLoadingOverlay } from "./flowState";
import { onboardingTimeStats } from "./onboardingTimeStats";
import {
  getStepsCount,
  setSmartOnboardingState,
  setStepsCount,
  UserOnboardingLocalState,
} from "./smartOnboardingState";
import type { StepCompletion } from "./step";
import { stepMap } from "./stepMap";
import { usePersistentOnboarding } from "./usePersistentOnboarding";
import { usePrefetchEnd } from "./usePrefetchEnd";
import { useShowNetworkError } from "./useShowNetworkError";
import { useSmartOnboardingReportInteraction } from "./useSmartOnboardingReportInteraction";

/** So often the server may refuse one completion. Whoever it never lets on would be locked out of the app. */
const MOST_REFUSALS = 3;
/** So many steps in a row that the app doesn't have. A server that goes on naming them would keep it busy for ever. */
const MOST_UNKNOWN_STEPS = 5;
/** So often in a row the server may name the step that has just ended. Some end by themselves, and would go on so too. */
const MOST_REPETITIONS = 5;

interface Transitions {
  /** The running step plays its exit. */
  waitForTransitionOut: () => Promise<unknown>;
  fadeOut: () => Promise<void>;
}

/** Gives the function that ends a step: it asks the server for the next, and begins that or leaves the onboarding. */
export function useCompleteStep({ waitForTransitionOut, fadeOut }: Transitions) {
  const client = useApolloClient();
  const showRoot = useShowRoot();
  const { getActiveTab } = useCurrentPageData();
  const setOnboardingState = usePersistentOnboarding();
  const prefetchEnd = usePrefetchEnd();
  const mayAskForPreferences = useMayAskForPreferences();
  const askForPreferences = useShoppingPreferencesFlow();
  const { showNetworkError, showNetworkErrorRetry } = useShowNetworkError();
  const { reportInteraction } = useSmartOnboardingReportInteraction();
  /** The number of the last step that was completed. */
  const completed = useRef<number>(undefined);
  const repetitions = useRef(0);

  const report = (interactionType: SmartOnboardingInteraction, interactionValue?: string) =>
    reportInteraction({ interactionType, interactionValue, isSystemEvent: true });

  const { send } = useActions(() => ({
    async completeStep(number: number, completion: StepCompletion) {
      // Also a press on a screen that is leaving, and what a step of a former run was still waiting for.
      if (!isRunning(number) || completed.current === number) return;
      completed.current = number;
      if (completion.showLoading !== false) showLoadingOverlay(true);
      setButtonsDisabled(true);
      await send.moveOn(number, completion);
    },

    /** Asks until there is a step that the app has, or the onboarding is over. */
    async moveOn(
      number: number,
      completion: StepCompletion,
      { refusals = 0, unknownSteps = 0 } = {},
    ): Promise<void> {
      const { onboardingEntryPoint } = runningStep.peek();
      const { completedStepName, reason, result, showLoading: _, ...flags } = completion;
      onboardingTimeStats.startRecording(completedStepName);
      const answer = await fetchNextStep(client, completion, onboardingEntryPoint);
      if (!isRunning(number)) return;

      const endHere = () => {
        report(SmartOnboardingInteraction.NextStepFailed, completedStepName);
        return send.end(number, completion, endStepOf(onboardingEntryPoint));
      };
      if (typeof answer === "string") {
        if (isFromInsideTheApp(onboardingEntryPoint)) {
          showNetworkError();
          return endHere();
        }
        const refused = refusals + (answer === "refused" ? 1 : 0);
        if (refused === MOST_REFUSALS) return endHere();
        return showNetworkErrorRetry(() => {
          if (!isRunning(number)) return;
          showLoadingOverlay(true);
          void send.moveOn(number, completion, { refusals: refused, unknownSteps });
        });
      }

      const { nextStep } = answer;
      if (completedStepName === UserOnboardingStepEnum.START) report(SmartOnboardingInteraction.Started);
      const outcome = result ?? UserOnboardingStepResultEnum.SUCCESS;
      report(SmartOnboardingInteraction.StepCompleted, `${completedStepName}:${outcome}`);

      if (!nextStep) return endHere();
      if (isSmartOnboardingEndStep(nextStep)) return send.end(number, completion, nextStep);
      repetitions.current = nextStep === completedStepName ? repetitions.current + 1 : 0;
      if (repetitions.current > MOST_REPETITIONS) return endHere();
      if (stepMap[nextStep]) return send.begin(number, completedStepName, { ...answer, nextStep });
      if (unknownSteps === MOST_UNKNOWN_STEPS) return endHere();
      const notImplemented = {
        ...flags,
        completedStepName: nextStep,
        reason: UserOnboardingStepReasonEnum.NOT_IMPLEMENTED,
        result: UserOnboardingStepResultEnum.FAILURE,
      };
      showLoadingOverlay(true);
      return send.moveOn(number, notImplemented, { unknownSteps: unknownSteps + 1 });
    },

    async begin(
      number: number,
      completedStepName: UserOnboardingStepEnum,
      { nextStep, remainingStepsCount }: Required<Pick<NextStep, "nextStep">> & NextStep,
    ) {
      onboardingTimeStats.setToStepName(nextStep);
      // Whoever closes the app now comes back to it.
      setSmartOnboardingState(nextStep);
      const [known] = await Promise.all([getStepsCount(), waitForTransitionOut()]);
      if (!isRunning(number)) return;
      let totalStepsCount = known?.total;
      if (remainingStepsCount !== undefined) {
        totalStepsCount = Math.max(known?.total ?? 0, remainingStepsCount + 1);
        setStepsCount({ total: totalStepsCount, remaining: remainingStepsCount });
      }
      beginStep({
        stepName: nextStep,
        completedStepName,
        remainingStepsCount: remainingStepsCount ?? 0,
        totalStepsCount,
      });
    },

    /** The buttons stay locked until the screens are gone. */
    async end(
      number: number,
      { completedStepName, reason }: StepCompletion,
      endStep: UserOnboardingStepEnum,
    ) {
      report(SmartOnboardingInteraction.Ended, endStep);
      onboardingTimeStats.setToStepName(endStep);
      void setOnboardingState("completed");
      setSmartOnboardingState(UserOnboardingLocalState.SMART_ONBOARDING_ENDED);
      setPersistedOnboardingEntryPoint(null);
      setStepsCount(null);
      onboardingTimeStats.reportRecording();
      onboardingTimeStats.reset();
      // Whoever opens the link takes the user there.
      if (reason === UserOnboardingStepReasonEnum.DEEP_LINK) return;
      if (leadsHome(endStep) && (await mayAskForPreferences(completedStepName))) {
        await showBrandedTransition();
        if (isRunning(number)) askForPreferences();
        return;
      }
      await Promise.all([showBrandedTransition(), prefetchEnd(endStep)]);
      // Beneath the transition nobody sees it.
      if (!isBrandedTransitionVisible()) await fadeOut();
      if (isRunning(number)) showRoot(rootRouteOf(endStep, getActiveTab()));
    },
  }));
  return send.completeStep;
}
