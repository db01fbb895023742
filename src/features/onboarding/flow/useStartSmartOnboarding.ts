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

/** Begins the onboarding, or goes on where the user left it when they closed the app. */
export function useStartSmartOnboarding(onboardingEntryPoint?: UserOnboardingEntryPointEnum) {
  useEffect(() => {
    let isCurrent = true;
    showLoadingOverlay(isFromInsideTheApp(onboardingEntryPoint));
    void Promise.all([smartOnboardingState(), getPersistedOnboardingEntryPoint(), getStepsCount()]).then(
      ([stored, persistedEntryPoint, count]) => {
        if (!isCurrent) return;
        const isOver = !stored || stored === UserOnboardingLocalState.SMART_ONBOARDING_ENDED;
        const retired = isOver ? undefined : deprecatedStepsMap[stored];
        if (retired) setSmartOnboardingState(null);
        if (onboardingEntryPoint) setPersistedOnboardingEntryPoint(onboardingEntryPoint);
        beginStep({
          stepName: isOver ? UserOnboardingStepEnum.START : (retired ?? stored),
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
