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
    name: "OrderConfirmationFallback",
    getComponent: lazyScreen(
      () => import("./OrderConfirmationFallbackScreen"),
      "OrderConfirmationFallbackScreen",
    ),
    initialParams: { pageType: PageType.OrderConfirmationFallback, autoReportPageView: true },
  },
] as const satisfies readonly StackScreen[];
