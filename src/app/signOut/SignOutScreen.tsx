import { useApolloClient } from "@apollo/client/react";
import { useEffect } from "react";
import { resetFirstLaunch } from "@/core/firstLaunch";
import { useActions } from "@/core/state/hooks";
import { ASYNC_STORAGE_KEYS } from "@/core/storage/keys";
import { useSmartOnboardingReset } from "@/features/onboarding/flow/smartOnboardingState";
import { resetInitialLaunchCache } from "@/navigation/links/launch/initialDeepLink";
import { useShowRoot } from "@/navigation/useShowRoot";
import { appBootPriorityLink } from "@/network/links/appBootPriorityLink";
import { useAuthentication } from "@/network/session/authentication";
import { useUnregisterUser } from "@/network/session/useUnregisterUser";
import { keyValueStore } from "@/platform/keyValueStore";
import { SplashView } from "./SplashView";
import { UserLogoutDocument } from "./userLogout.generated";

const { isAccountDeleted, signedOutUserId } = ASYNC_STORAGE_KEYS;

/** Ends the session, and lets the app start anew for whoever comes next. */
export function SignOutScreen() {
  const client = useApolloClient();
  const showRoot = useShowRoot();
  const unregisterUser = useUnregisterUser();
  const { isLoggedIn, userId } = useAuthentication();
  const { resetSmartOnboarding } = useSmartOnboardingReset();

  /** The next user's first event tells who was here before, unless that account is no more. */
  async function noteUser() {
    const id = userId.peek();
    if (id && !(await keyValueStore.getItem(isAccountDeleted)))
      await keyValueStore.setItem(signedOutUserId, id);
  }

  const { send } = useActions(() => ({
    async signOut() {
      resetSmartOnboarding();
      isLoggedIn.value = false;
      // Neither keeps the user signed in: the session may have ended already, or the phone be offline.
      await noteUser().catch(() => undefined);
      await client.mutate({ mutation: UserLogoutDocument }).catch(() => undefined);
      // The next start has to come first again.
      appBootPriorityLink.gate();
      await unregisterUser();
      await keyValueStore.removeItem(isAccountDeleted).catch(() => undefined);
      await resetFirstLaunch();
      resetInitialLaunchCache();
      showRoot({ name: "AppBoot", params: { hideSpinner: true } });
    },
  }));
  useEffect(() => {
    void send.signOut();
  }, [send]);

  return <SplashView />;
}
