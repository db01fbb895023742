import { PageType } from "@/core/currentPage/pageType";
import { lazyScreen } from "@/navigation/stacks/lazyScreen";
import type { StackScreen } from "@/navigation/stacks/registry";
import { SharedStack } from "@/navigation/stacks/SharedStack";
import { useDefaultStackScreenOptions } from "@/navigation/stacks/useDefaultStackScreenOptions";

const ownScreens: readonly StackScreen[] = [
  {
    name: "ReviewAndPay",
    getComponent: lazyScreen(() => import("./review/ReviewAndPayScreen"), "ReviewAndPayScreen"),
    options: { gestureEnabled: false, headerShown: false },
    initialParams: { pageType: PageType.ReviewAndPay, autoReportPageView: true },
  },
  {
    name: "CheckoutOnboarding",
    getComponent: lazyScreen(() => import("./CheckoutOnboardingNavigator"), "CheckoutOnboardingNavigator"),
    options: { headerShown: false },
  },
];

/** The checkout over the tabs. */
export const CheckoutNavigator = () => (
  <SharedStack ownScreens={ownScreens} screenOptions={useDefaultStackScreenOptions()} />
);
