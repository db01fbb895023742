import { PageType } from "@/core/currentPage/pageType";
import { lazyScreen } from "@/navigation/stacks/lazyScreen";
import type { StackScreen } from "@/navigation/stacks/registry";

export default [
  {
    name: "Store.ProductListing",
    getComponent: lazyScreen(() => import("./ProductListingScreen"), "ProductListingScreen"),
    initialParams: { pageType: PageType.ProductListing, autoReportPageView: true },
    options: { headerShown: false },
  },
] as const satisfies readonly StackScreen[];
