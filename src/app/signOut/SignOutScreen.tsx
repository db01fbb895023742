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
import { CurrentUserDocument } from "@/network/session/currentUser.generated";
import { useUnregisterUser } from "@/network/session/useUnregisterUser";
import { keyValueStore } from "@/platform/keyValueStore";
import { SplashView } from "./SplashView";
import { UserLogoutDocument } from "./userLogout.generated";

/** Ends the session, and lets the app start anew for whoever comes next. */
export function SignOutScreen() {
  const client = useApolloClient();
  const showRoot = useShowRoot();
  const unregisterUser = useUnregisterUser();
  const { isLoggedIn } = useAuthentication();
  const { resetSmartOnboarding } = useSmartOnboardingReset();

  async function noteUser() {
    const { data } = await client.query({ query: CurrentUserDocument, fetchPolicy: "network-only" });
    isLoggedIn.value = false;
    const id = data?.currentUser?.id;
    if (id) await keyValueStore.setItem(ASYNC_STORAGE_KEYS.signedOutUserId, id);
  }

  const { send } = useActions(() => ({
    async signOut() {
      resetSmartOnboarding();
      // Neither keeps the user signed in: the session may have ended already, or the phone be offline.
      await noteUser().catch(() => undefined);
      await client.mutate({ mutation: UserLogoutDocument }).catch(() => undefined);
      // The next start has to come first again.
      appBootPriorityLink.gate();
      await unregisterUser();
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
