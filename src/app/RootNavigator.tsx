import type { NativeStackNavigationOptions } from "@react-navigation/native-stack";
import type { ComponentType } from "react";
import { CheckoutNavigator } from "@/features/checkout/CheckoutNavigator";
import { SmartOnboardingNavigator } from "@/features/onboarding/SmartOnboardingNavigator";
import { ReturnPolicyScreen } from "@/features/returns/ReturnPolicyScreen";
import { createExtendedNativeStackNavigator } from "@/navigation/stacks/createExtendedNativeStackNavigator";
import { InstallmentsModalNavigator, ModalNavigator } from "@/navigation/stacks/ModalNavigator";
import { PlainScreen } from "@/navigation/stacks/PlainScreen";
import { TovoCashNavigator } from "@/navigation/stacks/TovoCashNavigator";
import { useDefaultStackScreenOptions } from "@/navigation/stacks/useDefaultStackScreenOptions";
import { AppBootScreen } from "./boot/AppBootScreen";
import { UpgradeScreen } from "./containers/UpgradeScreen";
import { SignOutScreen } from "./signOut/SignOutScreen";
import { TabsScreen } from "./TabsScreen";

const Stack = createExtendedNativeStackNavigator();

const modal: NativeStackNavigationOptions = { presentation: "fullScreenModal" };
const fading: NativeStackNavigationOptions = { animation: "fade" };
const without: NativeStackNavigationOptions = { animation: "none" };

// biome-ignore lint/suspicious/noExplicitAny: a screen names the parameters that it takes.
const screens: readonly [name: string, component: ComponentType<any>, NativeStackNavigationOptions?][] = [
  ["AppBoot", AppBootScreen, without],
  ["SignOut", SignOutScreen, fading],
  ["App", TabsScreen, fading],
  ["SmartOnboarding", SmartOnboardingNavigator, fading],
  ["Checkout", CheckoutNavigator, modal],
  ["Modals", ModalNavigator, modal],
  ["TovoCash", TovoCashNavigator, modal],
  ["InstallmentsModal", InstallmentsModalNavigator, modal],
  ["UpgradeApp", UpgradeScreen, modal],

  // TODO(onboarding)
  ["Onboarding", PlainScreen],
  ["ReturnPolicy", ReturnPolicyScreen, modal],
  // TODO(minis)
  ["MiniApp", PlainScreen, modal],
  // TODO(wallet)
  ["PayVerification", PlainScreen, modal],
  ["PayVerificationFullScreen", PlainScreen, modal],
  ["PaySignup", PlainScreen, modal],
  ["PaySignupFullScreen", PlainScreen, modal],
  ["ThreeDSWebView", PlainScreen, modal],
  ["MakeInstallmentPayment", PlainScreen, modal],
  ["AuthenticatePay", PlainScreen, modal],
  ["InstallmentsWebView", PlainScreen, modal],
  ["InstallmentsDisclosure", PlainScreen, modal],
];

/** The tabs, and all that comes before them or covers them. */
export const AppNavigator = () => (
  <Stack.Navigator
    initialRouteName="AppBoot"
    screenOptions={{ ...useDefaultStackScreenOptions(), headerShown: false }}
  >
    {screens.map(([name, component, options]) => (
      <Stack.Screen key={name} name={name} component={component} options={options} />
    ))}
  </Stack.Navigator>
);
