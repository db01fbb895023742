import { type UserOnboardingEntryPointEnum, UserOnboardingStepEnum } from "@app/schema";
import { useEffect } from "react";
import { getPersistedOnboardingEntryPoint, setPersistedOnboardingEntryPoint } from "@/core/onboardingState";
import { isFromInsideTheApp } from "./endSteps";
import { beginStep, showLoadingOverlay } from "./flowState";
import {
  deprecatedStepsMap,
  getStepsCount,
  setSmartOnboardingState,
  smartOnboardingState,
  UserOnboardingLocalState,
} from "./smartOnboardingState";
import { stepMap } from "./stepMap";

/** Begins the onboarding, or goes on where the user left it when they closed the app. */
export function useStartSmartOnboarding(onboardingEntryPoint?: UserOnboardingEntryPointEnum) {
  useEffect(() => {
    let isCurrent = true;
    showLoadingOverlay(isFromInsideTheApp(onboardingEntryPoint));
    void Promise.all([smartOnboardingState(), getPersistedOnboardingEntryPoint(), getStepsCount()]).then(
      ([stored, persistedEntryPoint, count]) => {
        if (!isCurrent) return;
        const isOver = !stored || stored === UserOnboardingLocalState.SMART_ONBOARDING_ENDED;
        // Another version of the app, older or newer, may have been at a step that this one doesn't have.
        const goesOn = !isOver && Object.hasOwn(stepMap, stored);
        if (!isOver && !goesOn) setSmartOnboardingState(null);
        if (onboardingEntryPoint) setPersistedOnboardingEntryPoint(onboardingEntryPoint);
        beginStep({
          stepName: goesOn ? stored : (deprecatedStepsMap[stored ?? ""] ?? UserOnboardingStepEnum.START),
          completedStepName: undefined,
          onboardingEntryPoint: onboardingEntryPoint ?? persistedEntryPoint ?? undefined,
          totalStepsCount: count?.total,
          remainingStepsCount: count?.remaining ?? 0,
        });
      },
    );
    return () => {
      isCurrent = false;
    };
  }, [onboardingEntryPoint]);
}
