import { PageType } from "@/core/currentPage/pageType";
import { lazyScreen } from "@/navigation/stacks/lazyScreen";
import type { StackScreen } from "@/navigation/stacks/registry";

export default [
  {
    name: "AutoCompleteAddress",
    getComponent: lazyScreen(
      () => import("./address-search/AutoCompleteAddressScreen"),
      "AutoCompleteAddressScreen",
    ),
    options: { headerShown: false },
  },
  {
    name: "OrderConfirmation",
    getComponent: lazyScreen(
      () => import("./confirmation/OrderConfirmationScreen"),
      "OrderConfirmationScreen",
    ),
    // The confirmation of another order opens above.
    getId: ({ params }) => params?.checkout?.id ?? params?.orderId,
    initialParams: { pageType: PageType.OrderConfirmation, autoReportPageView: true },
  },
  {
    name: "OrderConfirmationFallback",
    getComponent: lazyScreen(
      () => import("./confirmation/OrderConfirmationFallbackScreen"),
      "OrderConfirmationFallbackScreen",
    ),
    initialParams: { pageType: PageType.OrderConfirmationFallback, autoReportPageView: true },
  },
] as const satisfies readonly StackScreen[];
