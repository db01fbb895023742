import { useState } from "react";
import { SmartOnboardingInteraction } from "@/analytics/vocabulary";
import type { PageType } from "@/core/currentPage/pageType";
import { AutomationProvider } from "@/core/lib/accounts";
import { useSafeAddGmailAccount } from "@/features/order-import/gmail/useSafeAddGmailAccount";
import { useAddOutlookAccount } from "@/features/order-import/outlook/useAddOutlookAccount";
import { useAuthentication } from "@/network/session/authentication";
import { useSignInWithProvider } from "@/network/signIn/useSignInWithProvider";
import type { StepComponentProps } from "../flow/step";
import { useSmartOnboardingReportInteraction } from "../flow/useSmartOnboardingReportInteraction";

interface Options extends Pick<StepComponentProps, "buttonsDisabled" | "setButtonsDisabled"> {
  onSuccess?: () => void;
  pageType: PageType;
  /** Tells users who had an account already that the mailbox is connected. Default true. */
  showToast?: boolean;
}

/**
 * Connects a mailbox, from which orders then come by themselves. Who has no account yet signs in with the mailbox's.
 * After a success the buttons stay locked: the next step is on its way.
 */
export function useConnectSource({
  buttonsDisabled,
  setButtonsDisabled,
  onSuccess,
  pageType,
  showToast = true,
}: Options) {
  const [buttonLoading, setButtonLoading] = useState<AutomationProvider | null>(null);
  const [connectSuccess, setConnectSuccess] = useState<AutomationProvider | null>(null);
  const { isVerifiedUser } = useAuthentication();
  const signInWithProvider = useSignInWithProvider();
  const safeAddGmailAccount = useSafeAddGmailAccount();
  const addOutlookAccount = useAddOutlookAccount();
  const { reportInteraction } = useSmartOnboardingReportInteraction();

  const signInWith = async (provider: "google" | "microsoft") => {
    const answer = await signInWithProvider({ provider, pageType, updateCache: true });
    return Boolean(answer?.user);
  };

  async function connect(source: AutomationProvider, link: () => Promise<boolean>) {
    if (buttonsDisabled) return undefined;
    setButtonsDisabled(true);
    setButtonLoading(source);
    const { ConnectGoogleClicked, ConnectOutlookClicked } = SmartOnboardingInteraction;
    reportInteraction({
      interactionType: source === AutomationProvider.google ? ConnectGoogleClicked : ConnectOutlookClicked,
      actionType: "tap",
      actionIntention: "confirm",
    });
    const isConnected = await link();
    if (isConnected) {
      setConnectSuccess(source);
      onSuccess?.();
    } else {
      setButtonLoading(null);
      setButtonsDisabled(false);
    }
    return isConnected;
  }

  return {
    buttonLoading,
    buttonsDisabled,
    connectSuccess,
    onConnectGmail: () =>
      connect(AutomationProvider.google, async () =>
        isVerifiedUser.peek()
          ? !(await safeAddGmailAccount({ showsSuccess: showToast })).error
          : signInWith("google"),
      ),
    onConnectOutlook: () =>
      connect(AutomationProvider.outlook, async () =>
        isVerifiedUser.peek()
          ? (await addOutlookAccount({ showsSuccess: false })) === "success"
          : signInWith("microsoft"),
      ),
  };
}

/** What a step hands to a screen that connects mailboxes. */
export interface ConnectSourceProps
  extends Partial<Pick<ReturnType<typeof useConnectSource>, "onConnectGmail" | "onConnectOutlook">>,
    Pick<ReturnType<typeof useConnectSource>, "buttonLoading" | "connectSuccess"> {
  onSkip: () => void;
}
