import { UserOnboardingStepEnum } from "@app/schema";
import { SmartOnboardingInteraction } from "@/analytics/vocabulary";
import { PageType } from "@/core/currentPage/pageType";
import { bySkipping, type StepComponentProps } from "../flow/step";
import { useSmartOnboardingReportInteraction } from "../flow/useSmartOnboardingReportInteraction";
import { useStepSetup } from "../flow/useStepSetup";
import { type ConnectSourceProps, useConnectSource } from "./useConnectSource";

interface Options {
  completedStepName: UserOnboardingStepEnum;
  skipInteraction: SmartOnboardingInteraction;
  /** The mailboxes on offer. */
  offers: readonly ("onConnectGmail" | "onConnectOutlook")[];
}

/** Asks the user to connect one of the mailboxes. All these steps share a screen. */
function useBrandUpliftConnectStep(
  step: StepComponentProps,
  { completedStepName, skipInteraction, offers }: Options,
) {
  const { onCompleteStep, onStepReady, navigateTo, buttonsDisabled, setButtonsDisabled } = step;
  const { reportInteraction } = useSmartOnboardingReportInteraction();
  const { buttonLoading, connectSuccess, ...connect } = useConnectSource({
    buttonsDisabled,
    setButtonsDisabled,
    pageType: PageType.SmartOnboardingConnectSourceBrandUplift,
    showToast: false,
    onSuccess: () => void onCompleteStep({ completedStepName, showLoading: false }),
  });

  const props: ConnectSourceProps = {
    buttonLoading,
    connectSuccess,
    onSkip() {
      if (buttonsDisabled) return;
      setButtonsDisabled(true);
      reportInteraction({ interactionType: skipInteraction, actionType: "tap", actionIntention: "skip" });
      void onCompleteStep({ completedStepName, ...bySkipping });
    },
  };
  for (const offer of offers) props[offer] = connect[offer];

  useStepSetup({
    ...props,
    lazyLoading: true,
    onStart() {
      const { remainingStepsCount, totalStepsCount } = step;
      navigateTo("SmartOnboarding.ConnectSourceBrandUplift", "navigate", {
        remainingStepsCount,
        totalStepsCount,
      });
      onStepReady();
    },
  });
}

export function ConnectGoogleBrandUpliftStep(props: StepComponentProps) {
  useBrandUpliftConnectStep(props, {
    completedStepName: UserOnboardingStepEnum.CONNECT_GOOGLE_BRAND_UPLIFT,
    skipInteraction: SmartOnboardingInteraction.ConnectGoogleBrandUpliftSkipped,
    offers: ["onConnectGmail"],
  });
  return null;
}

export function ConnectOutlookBrandUpliftStep(props: StepComponentProps) {
  useBrandUpliftConnectStep(props, {
    completedStepName: UserOnboardingStepEnum.CONNECT_OUTLOOK_BRAND_UPLIFT,
    skipInteraction: SmartOnboardingInteraction.ConnectOutlookBrandUpliftSkipped,
    offers: ["onConnectOutlook"],
  });
  return null;
}

export function ConnectSourceBrandUpliftStep(props: StepComponentProps) {
  useBrandUpliftConnectStep(props, {
    completedStepName: UserOnboardingStepEnum.CONNECT_SOURCE_BRAND_UPLIFT,
    skipInteraction: SmartOnboardingInteraction.ConnectSourceBrandUpliftSkipped,
    offers: ["onConnectGmail", "onConnectOutlook"],
  });
  return null;
}
