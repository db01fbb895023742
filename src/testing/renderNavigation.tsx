import type { ReactNode } from "react";
import { type CurrentPage, useCurrentPageData } from "@/core/currentPage/context";
import { CheckoutNavigator } from "@/features/checkout/CheckoutNavigator";
import { usePageViews } from "@/navigation/pageViews/usePageViews";
import { createExtendedNativeStackNavigator } from "@/navigation/stacks/createExtendedNativeStackNavigator";
import { lazyScreen } from "@/navigation/stacks/lazyScreen";
import { ModalNavigator } from "@/navigation/stacks/ModalNavigator";
import { TovoCashNavigator } from "@/navigation/stacks/TovoCashNavigator";
import { MainNavigator } from "@/navigation/tabs/MainNavigator";
import { type TovoNavigation, useTovoNavigation } from "@/navigation/useTovoNavigation";
import "@/app/screens";
import { renderApp } from "./renderApp";

const Root = createExtendedNativeStackNavigator();

let navigation: TovoNavigation;
let page: CurrentPage;

const NoScreen = () => null;

function Beside({ children }: { children?: ReactNode }) {
  navigation = useTovoNavigation();
  page = useCurrentPageData();
  usePageViews();
  return children;
}

/**
 * Draws the tabs and what opens over them, with `children` beside them. Gives the means to move around and the
 * record of the current page.
 */
export async function renderNavigation(children?: ReactNode, options?: Parameters<typeof renderApp>[1]) {
  const { requests } = await renderApp(
    <>
      <Root.Navigator screenOptions={{ headerShown: false }}>
        <Root.Screen name="App" component={MainNavigator} />
        <Root.Screen name="Modals" component={ModalNavigator} />
        <Root.Screen name="Checkout" component={CheckoutNavigator} />
        <Root.Screen name="TovoCash" component={TovoCashNavigator} />
        <Root.Screen name="PayVerificationFullScreen" component={NoScreen} />
        <Root.Screen
          name="PaySignupFullScreen"
          getComponent={lazyScreen(
            () => import("@/features/pay/sign-up/PayNavigators"),
            "PaySignupNavigator",
          )}
        />
        <Root.Screen
          name="AuthenticatePay"
          getComponent={lazyScreen(
            () => import("@/features/pay/approval/AuthenticatePayScreen"),
            "AuthenticatePayScreen",
          )}
        />
        <Root.Screen
          name="MakeInstallmentPayment"
          getComponent={lazyScreen(
            () => import("@/features/pay/payment/MakeInstallmentPaymentScreen"),
            "MakeInstallmentPaymentScreen",
          )}
        />
        <Root.Screen
          name="ThreeDSWebView"
          getComponent={lazyScreen(
            () => import("@/features/pay/three-d-secure/ThreeDSWebViewScreen"),
            "ThreeDSWebViewScreen",
          )}
        />
      </Root.Navigator>
      <Beside>{children}</Beside>
    </>,
    options,
  );
  return { navigation, page, requests };
}
