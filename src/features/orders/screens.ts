import { PageType } from "@/core/currentPage/pageType";
import { lazyScreen } from "@/navigation/stacks/lazyScreen";
import type { StackScreen } from "@/navigation/stacks/registry";

export default [
  {
    name: "Orders.Index",
    getComponent: lazyScreen(() => import("./list/OrdersIndexScreen"), "OrdersIndexScreen"),
    // TODO(orders): the screen reports its page view itself, with the notices that are unread.
    initialParams: { pageType: PageType.OrdersList, autoReportPageView: false },
  },
] as const satisfies readonly StackScreen[];
