import { PageType } from "@/core/currentPage/pageType";
import { mapOrderPageView } from "@/navigation/pageViews/mappings";
import { lazyScreen } from "@/navigation/stacks/lazyScreen";
import type { StackScreen } from "@/navigation/stacks/registry";

export default [
  {
    name: "Orders.Index",
    getComponent: lazyScreen(() => import("./list/OrdersIndexScreen"), "OrdersIndexScreen"),
    // TODO(orders): the screen reports its page view itself, with the notices that are unread.
    initialParams: { pageType: PageType.OrdersList, autoReportPageView: false },
  },
  {
    name: "OrderManagement",
    getComponent: lazyScreen(() => import("./order-page/OrderPageScreen"), "OrderPageScreen"),
    getId: ({ params }) => params?.orderId,
    initialParams: {
      pageType: PageType.OrderManagement,
      autoReportPageView: true,
      mapParamsToPageViewConfig: mapOrderPageView,
    },
  },
] as const satisfies readonly StackScreen[];
