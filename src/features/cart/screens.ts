import { PageType } from "@/core/currentPage/pageType";
import type { StackScreen } from "@/navigation/stacks/registry";

export default [
  {
    // Drawn under the tabs, not in a stack.
    name: "Cart.Index",
    getComponent: () => require("./CartScreen").CartScreen,
    initialParams: { pageType: PageType.CartList, autoReportPageView: true },
  },
] as const satisfies readonly StackScreen[];
