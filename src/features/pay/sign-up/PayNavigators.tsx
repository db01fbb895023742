import { SharedStack } from "@/navigation/stacks/SharedStack";
import { useDefaultStackScreenOptions } from "@/navigation/stacks/useDefaultStackScreenOptions";
import { signUpScreens, verificationScreens } from "./signUpScreens";

/** Sets or confirms the wallet's phone number over whatever the user was doing. */
export const PayVerificationNavigator = () => (
  <SharedStack ownScreens={verificationScreens} screenOptions={useDefaultStackScreenOptions()} />
);

/** Leads a user to a wallet of their own. */
export const PaySignupNavigator = () => (
  <SharedStack ownScreens={signUpScreens} screenOptions={useDefaultStackScreenOptions()} />
);
