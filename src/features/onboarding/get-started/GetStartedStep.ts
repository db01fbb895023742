import { UserOnboardingStepEnum } from "@app/schema";
import { useRef, useState } from "react";
import { useEventBusConsumer } from "@/core/eventBus";
import { isFromInsideTheApp } from "../flow/endSteps";
import { runningStep } from "../flow/flowState";
import { getOnboardingAsset } from "../flow/onboardingAssets";
import { bySkipping, type StepComponentProps } from "../flow/step";
import { usePersistentOnboarding } from "../flow/usePersistentOnboarding";
import { useStepSetup } from "../flow/useStepSetup";

/** What the step has for its screens. */
export interface GetStartedProps {
  onGetStarted: () => void;
  onSkip: () => void;
  /** The next step is there, and waits until the screen has called `onLeft`. */
  isLeaving: boolean;
  onLeft: () => void;
}

/** The server's film for the start screen. */
export const VIDEO_ASSET = "get_started_video";

const completedStepName = UserOnboardingStepEnum.GET_STARTED;

/** Welcomes a new user. */
export function GetStartedStep({
  onCompleteStep,
  onStepReady,
  navigateTo,
  buttonsDisabled,
  setButtonsDisabled,
}: StepComponentProps) {
  const setOnboardingState = usePersistentOnboarding();
  const hasVideo = useRef(false);
  const [isLeaving, setLeaving] = useState(false);
  const left = useRef<() => void>(undefined);

  const getStarted = () => {
    void setOnboardingState("getStarted");
    void onCompleteStep({ completedStepName, showLoading: false });
  };
  // Who has just come back from their mail has nothing more to read here.
  useEventBusConsumer({ eventId: "email_verified", observer: getStarted });

  const props: GetStartedProps = {
    onGetStarted: getStarted,
    onSkip() {
      if (buttonsDisabled) return;
      setButtonsDisabled(true);
      void onCompleteStep({ completedStepName, ...bySkipping });
    },
    isLeaving,
    onLeft: () => left.current?.(),
  };
  useStepSetup({
    ...props,
    lazyLoading: true,
    async onStart() {
      hasVideo.current = Boolean(await getOnboardingAsset(VIDEO_ASSET).catch(() => undefined));
      // Who has come from inside the app knows it already.
      const isSkippable = isFromInsideTheApp(runningStep.peek().onboardingEntryPoint);
      const screen = `SmartOnboarding.GetStarted${hasVideo.current ? "Video" : ""}` as const;
      navigateTo(isSkippable ? `${screen}Skippable` : screen, "navigate");
      onStepReady();
    },
    onTransitionOut() {
      if (hasVideo.current) return undefined;
      setLeaving(true);
      return new Promise<void>((resolve) => {
        left.current = resolve;
      });
    },
  });
  return null;
}
