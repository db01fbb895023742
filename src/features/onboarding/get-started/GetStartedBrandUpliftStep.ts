import { UserOnboardingStepEnum } from "@app/schema";
import { useState } from "react";
import { SmartOnboardingInteraction } from "@/analytics/vocabulary";
import { bugsnag } from "@/core/crash/bugsnag";
import { useEventBusConsumer } from "@/core/eventBus";
import { shouldAskForPushNotifications } from "@/shop/notifications/shouldAskForPushNotifications";
import { useEnablePushIfPermissionsEnabled } from "@/shop/notifications/useEnablePushIfPermissionsEnabled";
import { getHasWebSignInBeenSkipped } from "../flow/smartOnboardingState";
import { bySkipping, type StepComponentProps } from "../flow/step";
import { usePersistentOnboarding } from "../flow/usePersistentOnboarding";
import { useSmartOnboardingReportInteraction } from "../flow/useSmartOnboardingReportInteraction";
import { useStepSetup } from "../flow/useStepSetup";

/** What the step has for its screen. */
export interface GetStartedBrandUpliftProps {
  isLoading: boolean;
  isSkippable: boolean;
  onSkip: () => void;
  onGetStarted: () => void;
}

const completedStepName = UserOnboardingStepEnum.GET_STARTED_BRAND_UPLIFT;

/** Welcomes a new user, before steps that show films. */
export function GetStartedBrandUpliftStep({
  onCompleteStep,
  onStepReady,
  navigateTo,
  buttonsDisabled,
  setButtonsDisabled,
}: StepComponentProps) {
  const [isSkippable, setSkippable] = useState(false);
  const setOnboardingState = usePersistentOnboarding();
  const enablePushIfPermissionsEnabled = useEnablePushIfPermissionsEnabled();
  const { reportInteraction } = useSmartOnboardingReportInteraction();

  const complete = () => {
    void setOnboardingState("getStarted");
    void onCompleteStep({ completedStepName, showLoading: false });
  };
  // Who has just come back from their mail has nothing more to read here.
  useEventBusConsumer({ eventId: "email_verified", observer: complete });

  const props: GetStartedBrandUpliftProps = {
    isLoading: buttonsDisabled,
    isSkippable,
    onSkip() {
      if (buttonsDisabled) return;
      setButtonsDisabled(true);
      reportInteraction({
        interactionType: SmartOnboardingInteraction.GetStartedBrandUpliftSkipped,
        actionType: "tap",
        actionIntention: "skip",
      });
      void onCompleteStep({ completedStepName, ...bySkipping });
    },
    async onGetStarted() {
      if (buttonsDisabled) return;
      setButtonsDisabled(true);
      reportInteraction({
        interactionType: SmartOnboardingInteraction.GetStartedBrandUpliftGetStartedClicked,
        actionType: "tap",
        actionIntention: "confirm",
      });
      try {
        // Otherwise a later step asks.
        if (!(await shouldAskForPushNotifications())) await enablePushIfPermissionsEnabled();
      } catch (error) {
        bugsnag.warn(error);
      }
      complete();
    },
  };
  useStepSetup({
    ...props,
    lazyLoading: true,
    async onStart() {
      if (await getHasWebSignInBeenSkipped()) setSkippable(true);
      navigateTo("SmartOnboarding.GetStartedBrandUplift", "navigate");
      onStepReady();
    },
  });
  return null;
}
