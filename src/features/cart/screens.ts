import { PageType } from "@/core/currentPage/pageType";
import { lazyScreen } from "@/navigation/stacks/lazyScreen";
import type { StackScreen } from "@/navigation/stacks/registry";

export default [
  {
    // Drawn under the tabs, not in a stack.
    name: "Cart.Index",
    getComponent: lazyScreen(() => import("./CartScreen"), "CartScreen"),
    initialParams: { pageType: PageType.CartList, autoReportPageView: true },
  },
] as const satisfies readonly StackScreen[];
