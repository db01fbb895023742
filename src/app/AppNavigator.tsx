import type { NativeStackNavigationOptions } from "@react-navigation/native-stack";
import { PageType } from "@/core/currentPage/pageType";
import { CheckoutNavigator } from "@/features/checkout/CheckoutNavigator";
import { planPage } from "@/features/pay/planPage";
import { createExtendedNativeStackNavigator } from "@/navigation/stacks/createExtendedNativeStackNavigator";
import { lazyScreen } from "@/navigation/stacks/lazyScreen";
import { InstallmentsModalNavigator, ModalNavigator } from "@/navigation/stacks/ModalNavigator";
import type { ScreenProps } from "@/navigation/stacks/registry";
import { TovoCashNavigator } from "@/navigation/stacks/TovoCashNavigator";
import { useDefaultStackScreenOptions } from "@/navigation/stacks/useDefaultStackScreenOptions";
import { idOfOpenedMini, type MiniTarget } from "@/shop/minis/miniAppParams";
import { AppBootScreen } from "./boot/AppBootScreen";
import { getSmartOnboarding } from "./boot/smartOnboarding";
import { UpgradeScreen } from "./containers/UpgradeScreen";
import { SignOutScreen } from "./signOut/SignOutScreen";
import { TabsScreen } from "./TabsScreen";

const Stack = createExtendedNativeStackNavigator();

/** Whoever opens a modal says by its parameters whether it is a card or covers all, and how it comes. */
const presentedAsAsked = ({ route }: ScreenProps): NativeStackNavigationOptions => {
  const { presentation = "fullScreenModal", animation } = (route.params ??
    {}) as NativeStackNavigationOptions;
  return { presentation, animation };
};

const transparent = { backgroundColor: "transparent" };

const asCard: NativeStackNavigationOptions = { presentation: "modal" };

const getPayVerification = lazyScreen(
  () => import("@/features/pay/sign-up/PayNavigators"),
  "PayVerificationNavigator",
);
const getPaySignup = lazyScreen(() => import("@/features/pay/sign-up/PayNavigators"), "PaySignupNavigator");

// Once for all: a screen that is made anew has lost where the user was in it.
const screens = (
  <>
    <Stack.Group screenOptions={{ animation: "fade" }}>
      <Stack.Screen name="AppBoot" component={AppBootScreen} options={{ animation: "none" }} />
      <Stack.Screen name="SignOut" component={SignOutScreen} />
      <Stack.Screen name="App" component={TabsScreen} />
      <Stack.Screen name="SmartOnboarding" getComponent={getSmartOnboarding} />
      <Stack.Screen
        name="Onboarding"
        getComponent={lazyScreen(
          () => import("@/features/onboarding/preferences/OnboardingNavigator"),
          "OnboardingNavigator",
        )}
      />
    </Stack.Group>

    <Stack.Group screenOptions={{ presentation: "fullScreenModal" }}>
      <Stack.Screen name="Modals" component={ModalNavigator} options={presentedAsAsked} />
      <Stack.Screen name="Checkout" component={CheckoutNavigator} />
      <Stack.Screen name="TovoCash" component={TovoCashNavigator} />
      <Stack.Screen name="InstallmentsModal" component={InstallmentsModalNavigator} />
      <Stack.Screen
        name="ReturnPolicy"
        getComponent={lazyScreen(() => import("@/features/returns/ReturnPolicyScreen"), "ReturnPolicyScreen")}
        initialParams={{ pageType: PageType.ReturnPolicy, autoReportPageView: true }}
      />
      <Stack.Screen name="UpgradeApp" component={UpgradeScreen} />
      <Stack.Screen
        name="ThreeDSWebView"
        getComponent={lazyScreen(
          () => import("@/features/pay/three-d-secure/ThreeDSWebViewScreen"),
          "ThreeDSWebViewScreen",
        )}
      />
      <Stack.Screen
        name="InstallmentsWebView"
        getComponent={lazyScreen(
          () => import("@/features/pay/plan/documents/InstallmentsWebViewScreen"),
          "InstallmentsWebViewScreen",
        )}
      />
      <Stack.Screen
        name="InstallmentsDisclosure"
        getComponent={lazyScreen(
          () => import("@/features/pay/plan/documents/WVInstallmentsDisclosureWebviewScreen"),
          "WVInstallmentsDisclosureWebviewScreen",
        )}
      />
      <Stack.Screen
        name="MiniApp"
        getComponent={lazyScreen(() => import("@/features/minis/viewer/MiniAppWrapper"), "MiniAppWrapper")}
        // The mini's own stack has the page.
        initialParams={{ makesWay: true }}
        getId={({ params }) => idOfOpenedMini(params as MiniTarget)}
        // Its frame comes and goes by itself, over the page before.
        options={{ presentation: "transparentModal", animation: "none", contentStyle: transparent }}
      />
      <Stack.Screen name="PayVerification" getComponent={getPayVerification} options={asCard} />
      <Stack.Screen name="PayVerificationFullScreen" getComponent={getPayVerification} />
      <Stack.Screen name="PaySignup" getComponent={getPaySignup} options={asCard} />
      <Stack.Screen name="PaySignupFullScreen" getComponent={getPaySignup} />
      <Stack.Screen
        name="MakeInstallmentPayment"
        getComponent={lazyScreen(
          () => import("@/features/pay/payment/MakeInstallmentPaymentScreen"),
          "MakeInstallmentPaymentScreen",
        )}
        initialParams={planPage}
      />
      <Stack.Screen
        name="AuthenticatePay"
        getComponent={lazyScreen(
          () => import("@/features/pay/approval/AuthenticatePayScreen"),
          "AuthenticatePayScreen",
        )}
        initialParams={{ pageType: PageType.AuthenticatePay, autoReportPageView: true }}
      />
    </Stack.Group>
  </>
);

/** The tabs, and all that comes before them or covers them. */
export const AppNavigator = () => (
  <Stack.Navigator
    initialRouteName="AppBoot"
    screenOptions={{ ...useDefaultStackScreenOptions(), headerShown: false }}
  >
    {screens}
  </Stack.Navigator>
);
