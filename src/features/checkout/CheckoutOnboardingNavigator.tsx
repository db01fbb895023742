import { PageType } from "@/core/currentPage/pageType";
import { createExtendedNativeStackNavigator } from "@/navigation/stacks/createExtendedNativeStackNavigator";
import { PlainScreen } from "@/navigation/stacks/PlainScreen";
import { useDefaultStackScreenOptions } from "@/navigation/stacks/useDefaultStackScreenOptions";

const Stack = createExtendedNativeStackNavigator();

const mapPhoneNumberPageView = ({ checkout }: { checkout?: { id: string } }) => ({
  pageType: PageType.CheckoutPhoneNumber,
  pageValue: checkout?.id,
});

/** The steps before a first purchase. */
// TODO(checkout): the steps' screens, inside the checkout onboarding container.
export const CheckoutOnboardingNavigator = () => (
  <Stack.Navigator
    screenOptions={{ ...useDefaultStackScreenOptions(), gestureEnabled: false, headerShown: false }}
  >
    <Stack.Screen
      name="CheckoutPhoneNumber"
      component={PlainScreen}
      initialParams={{ autoReportPageView: true, mapParamsToPageViewConfig: mapPhoneNumberPageView }}
    />
    <Stack.Screen
      name="CheckoutPhoneVerification"
      component={PlainScreen}
      initialParams={{ autoReportPageView: true, pageType: PageType.CheckoutPhoneVerification }}
    />
    <Stack.Screen
      name="CheckoutAddress"
      component={PlainScreen}
      initialParams={{ autoReportPageView: true, pageType: PageType.CheckoutAddress }}
    />
    <Stack.Screen
      name="AddPaymentCard"
      component={PlainScreen}
      initialParams={{ autoReportPageView: true, pageType: PageType.AddPaymentCard }}
    />
    <Stack.Screen
      name="CheckoutEscrowPhoneVerification"
      component={PlainScreen}
      initialParams={{ autoReportPageView: true, pageType: PageType.CheckoutEscrowPhoneVerification }}
    />
  </Stack.Navigator>
);
