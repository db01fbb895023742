import { UserOnboardingStepEnum } from "@app/schema";
import { useState } from "react";
import { PageType } from "@/core/currentPage/pageType";
import { useEventBusConsumer } from "@/core/eventBus";
import { sleep } from "@/core/lib/sleep";
import { useEmailSignInWithCheckEmailNavigation } from "@/features/pay/sign-up/useEmailSignInWithCheckEmailNavigation";
import { useAuthentication } from "@/network/session/authentication";
import { useLastOrder } from "../buyer-token/useLastOrder";
import { type ConnectSourceProps, useConnectSource } from "../connect/useConnectSource";
import { bySkipping, type StepComponentProps } from "../flow/step";
import { useStepSetup } from "../flow/useStepSetup";
import { emailProviderOf } from "./emailProvider";

const COMPLETED_STEP = UserOnboardingStepEnum.AUTOMATION_WITH_EMAIL_VERIFICATION;

/** What the step has for its screen. */
export interface AutomationProps extends Omit<ConnectSourceProps, "connectSuccess"> {
  /** That the user has given to a store or to the wallet, and hasn't confirmed. */
  email?: string;
  orderImageUrl?: string;
  /** Mails a link that signs the user in. */
  onSendLink: () => Promise<void>;
  isSendingLink: boolean;
  isLinkSent: boolean;
}

/** The screen does without what isn't known by then. */
const PATIENCE = 3000;

/** Lets the user confirm the address that is known of them, or connect its mailbox. */
export function AutomationWithEmailVerificationStep({
  onCompleteStep,
  onStepReady,
  navigateTo,
  buttonsDisabled,
  setButtonsDisabled,
}: StepComponentProps) {
  const [known, setKnown] = useState<{ email?: string; imageUrl?: string }>({});
  const [link, setLink] = useState<"sending" | "sent">();
  const { isVerifiedUser } = useAuthentication();
  const { getLastOrder } = useLastOrder(true);
  const pageType = PageType.SmartOnboardingAutomationWithEmailVerification;
  const sendLink = useEmailSignInWithCheckEmailNavigation();

  const complete = () => void onCompleteStep({ completedStepName: COMPLETED_STEP, showLoading: false });
  useEventBusConsumer({ eventId: "email_verified", observer: complete });
  const connect = useConnectSource({ buttonsDisabled, setButtonsDisabled, pageType, onSuccess: complete });

  const { email, imageUrl } = known;
  const provider = emailProviderOf(email);
  const props: AutomationProps = {
    email,
    orderImageUrl: imageUrl,
    // The address tells which mailbox the user has.
    onConnectGmail: provider === "outlook" ? undefined : connect.onConnectGmail,
    onConnectOutlook: provider === "gmail" ? undefined : connect.onConnectOutlook,
    buttonLoading: connect.buttonLoading,
    isSendingLink: link === "sending",
    isLinkSent: link === "sent",
    async onSendLink() {
      if (buttonsDisabled || !email) return;
      setButtonsDisabled(true);
      setLink("sending");
      const isSent = await sendLink({ email, page: pageType });
      setLink(isSent ? "sent" : undefined);
      setButtonsDisabled(false);
    },
    onSkip() {
      if (buttonsDisabled) return;
      setButtonsDisabled(true);
      void onCompleteStep({ completedStepName: COMPLETED_STEP, ...bySkipping });
    },
  };
  useStepSetup({
    ...props,
    lazyLoading: true,
    async onStart() {
      const order = await Promise.race([getLastOrder(), sleep(PATIENCE)]);
      if (order)
        setKnown({ email: isVerifiedUser.peek() ? undefined : order.email, imageUrl: order.imageUrl });
      navigateTo("SmartOnboarding.AutomationWithEmailVerification", "navigate");
      onStepReady();
    },
  });
  return null;
}
