import { UserOnboardingStepEnum } from "@app/schema";
import { useState } from "react";
import { PageType } from "@/core/currentPage/pageType";
import { useLastOrder } from "../buyer-token/useLastOrder";
import { bySkipping, type OnboardingRoute, type StepComponentProps } from "../flow/step";
import { useStepSetup } from "../flow/useStepSetup";
import type { ConnectPlatformProps } from "./ConnectPlatform";
import { type ConnectSourceProps, useConnectSource } from "./useConnectSource";

/** What the steps have for their screens. */
export interface ConnectMailboxProps
  extends Pick<ConnectSourceProps, "onConnectGmail" | "onConnectOutlook" | "onSkip">,
    Pick<ConnectPlatformProps, "isLoading" | "orderImage" | "isPlayingAnimation" | "onComponentReady"> {}

interface Options {
  completedStepName: UserOnboardingStepEnum;
  initialScreen: OnboardingRoute;
  pageType: PageType;
}

/** Asks the user to connect a mailbox, beside a picture of what they have bought last. */
function useConnectMailboxStep(
  { onCompleteStep, buttonsDisabled, setButtonsDisabled }: StepComponentProps,
  { completedStepName, initialScreen, pageType }: Options,
) {
  const [orderImage, setOrderImage] = useState<ConnectPlatformProps["orderImage"]>({ state: "not_started" });
  const [isPlayingAnimation, setPlayingAnimation] = useState(false);
  const { getLastOrder } = useLastOrder();
  const { buttonLoading, onConnectGmail, onConnectOutlook } = useConnectSource({
    buttonsDisabled,
    setButtonsDisabled,
    pageType,
    onSuccess: () => void onCompleteStep({ completedStepName, showLoading: false }),
  });

  const props: ConnectMailboxProps = {
    onConnectGmail,
    onConnectOutlook,
    onSkip() {
      if (buttonsDisabled) return;
      setButtonsDisabled(true);
      void onCompleteStep({ completedStepName, ...bySkipping });
    },
    isLoading: buttonLoading !== null,
    orderImage,
    isPlayingAnimation,
    onComponentReady: () => setPlayingAnimation(true),
  };
  useStepSetup({
    ...props,
    initialScreen,
    onStart: async () => setOrderImage({ state: "known", imageUrl: (await getLastOrder())?.imageUrl }),
  });
}

export function ConnectGoogleStep(props: StepComponentProps) {
  useConnectMailboxStep(props, {
    completedStepName: UserOnboardingStepEnum.CONNECT_GOOGLE,
    initialScreen: "SmartOnboarding.ConnectGoogle",
    pageType: PageType.SmartOnboardingConnectGmail,
  });
  return null;
}

export function ConnectOutlookStep(props: StepComponentProps) {
  useConnectMailboxStep(props, {
    completedStepName: UserOnboardingStepEnum.CONNECT_OUTLOOK,
    initialScreen: "SmartOnboarding.ConnectOutlook",
    pageType: PageType.SmartOnboardingConnectOutlook,
  });
  return null;
}
