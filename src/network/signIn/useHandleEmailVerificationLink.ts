import { NavigationContainerRefContext } from "@react-navigation/native";
import { useCallback, useContext } from "react";
import { bugsnag, Warning } from "@/core/crash/bugsnag";
import { getOnboardingState, isSmartOnboarding } from "@/core/onboardingState";
import { useSharedStateSetter } from "@/core/state/sharedState";
import { hasOrderSource } from "@/network/session/accounts";
import { useAuthentication } from "@/network/session/authentication";
import { authStorage } from "@/network/tokens/authStorage";

/** True from a link's arrival until the one who waits for it is done. Further links are ignored meanwhile. */
export const EmailVerificationState = { verificationInProcess: false };

/** Hands the token of an opened sign-in link to the flow that asked for the mail. */
export function useHandleEmailVerificationLink() {
  const container = useContext(NavigationContainerRefContext);
  const { accounts } = useAuthentication();
  const { setValue: setToken } = useSharedStateSetter("emailVerificationToken", undefined);

  return useCallback(
    async ({ token }: { token?: string }) => {
      if (EmailVerificationState.verificationInProcess) return;
      EmailVerificationState.verificationInProcess = true;
      let isHandedOver = false;
      try {
        if (hasOrderSource(accounts.peek() ?? [])) return;
        if (!token) {
          bugsnag.warn(new Warning("App received email link without token"));
          return;
        }
        const isOnboarding = (await getOnboardingState()) !== "completed" && isSmartOnboarding();
        const isCollectingCash = () =>
          container?.getRootState()?.routes.some(({ name }) => name === "TovoCash") ?? false;
        // The phone may have ended the app while the user read their mail.
        const hasAskedForMail = async () => (await authStorage.get("basicAccountSignupToken")) !== null;
        if (!isOnboarding && !isCollectingCash() && !(await hasAskedForMail())) {
          bugsnag.warn(new Warning("Email verification link received but signup flow removed"));
          return;
        }
        setToken(token);
        isHandedOver = true;
      } finally {
        // Nobody is going to clear it, and the next mail has to work.
        if (!isHandedOver) EmailVerificationState.verificationInProcess = false;
      }
    },
    [accounts, container, setToken],
  );
}
