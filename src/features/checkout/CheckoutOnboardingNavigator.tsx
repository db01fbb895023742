import { PageType } from "@/core/currentPage/pageType";
import { createExtendedNativeStackNavigator } from "@/navigation/stacks/createExtendedNativeStackNavigator";
import { lazyScreen } from "@/navigation/stacks/lazyScreen";
import { useDefaultStackScreenOptions } from "@/navigation/stacks/useDefaultStackScreenOptions";
import { CheckoutOnboardingContainer } from "./onboarding/CheckoutOnboardingContainer";

const Stack = createExtendedNativeStackNavigator();

const mapPhoneNumberPageView = ({ checkout }: { checkout?: { id: string } }) => ({
  pageType: PageType.CheckoutPhoneNumber,
  pageValue: checkout?.id,
});

// Once for all: a screen that is made anew has lost what was typed into it.
const screens = (
  <>
    <Stack.Screen
      name="CheckoutPhoneNumber"
      getComponent={lazyScreen(() => import("./onboarding/PhoneNumberScreen"), "PhoneNumberScreen")}
      initialParams={{ autoReportPageView: true, mapParamsToPageViewConfig: mapPhoneNumberPageView }}
    />
    <Stack.Screen
      name="CheckoutPhoneVerification"
      getComponent={lazyScreen(
        () => import("./onboarding/PhoneNumberVerificationScreen"),
        "PhoneNumberVerificationScreen",
      )}
      initialParams={{ autoReportPageView: true, pageType: PageType.CheckoutPhoneVerification }}
    />
    <Stack.Screen
      name="CheckoutAddress"
      getComponent={lazyScreen(
        () => import("./shipping/ShippingAddressSignUpScreen"),
        "ShippingAddressSignUpScreen",
      )}
      initialParams={{ autoReportPageView: true, pageType: PageType.CheckoutAddress }}
    />
    <Stack.Screen
      name="AutoCompleteAddress"
      getComponent={lazyScreen(
        () => import("./address-search/AutoCompleteAddressScreen"),
        "AutoCompleteAddressScreen",
      )}
    />
    <Stack.Screen
      name="AddPaymentCard"
      getComponent={lazyScreen(() => import("./card/AddPaymentCardScreen"), "AddPaymentCardScreen")}
      initialParams={{ autoReportPageView: true, pageType: PageType.AddPaymentCard }}
    />
    <Stack.Screen
      name="CheckoutEscrowPhoneVerification"
      getComponent={lazyScreen(
        () => import("./onboarding/PayEscrowVerificationScreen"),
        "PayEscrowVerificationScreen",
      )}
      initialParams={{ autoReportPageView: true, pageType: PageType.CheckoutEscrowPhoneVerification }}
    />
  </>
);

/** The steps before a first purchase. */
export const CheckoutOnboardingNavigator = () => (
  <CheckoutOnboardingContainer>
    <Stack.Navigator
      screenOptions={{ ...useDefaultStackScreenOptions(), gestureEnabled: false, headerShown: false }}
    >
      {screens}
    </Stack.Navigator>
  </CheckoutOnboardingContainer>
);
