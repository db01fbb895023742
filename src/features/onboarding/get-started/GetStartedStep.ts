import { UserOnboardingStepEnum } from "@app/schema";
import { useEventBusConsumer } from "@/core/eventBus";
import type { StepComponentProps } from "../flow/step";
import { usePersistentOnboarding } from "../flow/usePersistentOnboarding";
import { useStepSetup } from "../flow/useStepSetup";

/** What the step has for its screen. */
export interface GetStartedProps {
  onGetStarted: () => void;
}

/** Welcomes a new user. */
// TODO(onboarding): its other screens, with a film or a way to skip it.
export function GetStartedStep({ onCompleteStep }: StepComponentProps) {
  const setOnboardingState = usePersistentOnboarding();
  const getStarted = () => {
    void setOnboardingState("getStarted");
    void onCompleteStep({ completedStepName: UserOnboardingStepEnum.GET_STARTED, showLoading: false });
  };
  // Who has just come back from their mail has nothing more to read here.
  useEventBusConsumer({ eventId: "email_verified", observer: getStarted });
  useStepSetup({ initialScreen: "SmartOnboarding.GetStarted", onGetStarted: getStarted });
  return null;
}
