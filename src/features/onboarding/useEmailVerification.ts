import { useEffect } from "react";
import { bugsnag } from "@/core/crash/bugsnag";
import { produceEventBusEvent } from "@/core/eventBus";
import { t } from "@/core/i18n/translator";
import { useActions } from "@/core/state/hooks";
import { useSharedState } from "@/core/state/sharedState";
import { useRegisterUser } from "@/network/session/useRegisterUser";
import { EmailConfirmationError } from "@/network/signIn/EmailConfirmationError";
import { useCompleteEmailSignIn } from "@/network/signIn/useCompleteEmailSignIn";
import { EmailVerificationState } from "@/network/signIn/useHandleEmailVerificationLink";
import { LONG_TOAST_DURATION } from "@/shared/components/toast/timing";
import { useToast } from "@/shared/components/toast/useToast";

/** Signs the user in who has opened the link in their mail. Called once, by the app's root. */
export function useEmailVerification() {
  const { value: token, setValue: setToken } = useSharedState("emailVerificationToken", undefined);
  const { verify } = useCompleteEmailSignIn();
  const registerUser = useRegisterUser();
  const { showError, showErrorWithNetworkCheck } = useToast();

  const { send } = useActions(() => ({
    async signIn(secret: string) {
      try {
        const user = await verify(secret);
        // Signed in, whatever comes of the rest.
        await registerUser(user).catch(bugsnag.warn);
        produceEventBusEvent("email_verified");
      } catch (error) {
        // Reported where it failed.
        if (error instanceof EmailConfirmationError && error.isLinkUseless) {
          showError({ text: t("Onboarding.UselessLink"), duration: LONG_TOAST_DURATION });
        } else showErrorWithNetworkCheck();
      } finally {
        // Otherwise the link of a second mail would be ignored.
        setToken(undefined);
        EmailVerificationState.verificationInProcess = false;
      }
    },
  }));

  useEffect(() => {
    if (token) void send.signIn(token);
  }, [token, send]);
}
