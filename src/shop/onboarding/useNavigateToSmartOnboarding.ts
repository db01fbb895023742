import type { UserOnboardingEntryPointEnum } from "@app/schema";
import { useCallback } from "react";
import { useCurrentPageData } from "@/core/currentPage/context";
import { storeOnboardingState } from "@/core/onboardingState";
import { setPersistedState } from "@/core/storage/persistedState";
import { useWebSignIn } from "@/navigation/links/router/useWebSignIn";
import { useShowRoot } from "@/navigation/useShowRoot";

/** Lets a guest sign in, and come back to where they began. */
// TODO(onboarding): takes the place of its name below, once there is a step that signs in.
export function useNavigateToSmartOnboarding() {
  const signIn = useWebSignIn();
  const { getPageType } = useCurrentPageData();
  // It tells of its failures itself.
  return async (_entryPoint?: UserOnboardingEntryPointEnum) => {
    await signIn({ pageType: getPageType() });
  };
}

/** Leaves the tabs for the steps that the server names. At their end the user is back at the entry point. */
export function useEnterSmartOnboarding() {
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
