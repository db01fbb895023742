import { useApolloClient } from "@apollo/client/react";
import { UserJourneyStepEnum } from "@app/schema";
import { useEffect } from "react";
import { getOnboardingState, type OnboardingState, storeOnboardingState } from "@/core/onboardingState";
import { useActions } from "@/core/state/hooks";
import { UserJourneyStepCompleteDocument } from "./userJourney.generated";

/**
 * Gives the function that stores how far the user has come. "completed" is final, and the server hears of it. With a
 * state of its own the hook stores that one, whenever it changes and whatever the function is given.
 */
export function usePersistentOnboarding(own?: OnboardingState) {
  const client = useApolloClient();

  const { send } = useActions(() => ({
    async setState(state: OnboardingState) {
      const target = own ?? state;
      const current = await getOnboardingState();
      if (current === "completed" || current === target) return;
      if (target === "completed") {
        const variables = { input: { step: UserJourneyStepEnum.FINISHED } };
        // The user is past onboarding, whether the server has heard of it or not.
        client.mutate({ mutation: UserJourneyStepCompleteDocument, variables }).catch(() => undefined);
      }
      storeOnboardingState(target);
    },
  }));
  useEffect(() => {
    if (own) void send.setState(own);
  }, [own, send]);
  return send.setState;
}
