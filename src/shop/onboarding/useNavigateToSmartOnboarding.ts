import type { UserOnboardingEntryPointEnum } from "@app/schema";
import { useCallback } from "react";
import { storeOnboardingState } from "@/core/onboardingState";
import { setPersistedState } from "@/core/storage/persistedState";
import { useShowRoot } from "@/navigation/useShowRoot";

/** Leaves the tabs for the steps that the server names. At their end the user is back at the entry point. */
export function useNavigateToSmartOnboarding() {
  const showRoot = useShowRoot();
  return useCallback(
    async (onboardingEntryPoint?: UserOnboardingEntryPointEnum) => {
      setPersistedState("onboardingSessionUuid", null);
      storeOnboardingState("notStarted");
      const params = { screen: "SmartOnboarding.Start", params: { onboardingEntryPoint } };
      showRoot({ name: "SmartOnboarding", params });
    },
    [showRoot],
  );
}
