import { PageType } from "@/core/currentPage/pageType";
import { extractIdFromGID } from "@/core/lib/globalIds";
import { mapOrderPageView } from "@/navigation/pageViews/mappings";
import { lazyScreen } from "@/navigation/stacks/lazyScreen";
import type { StackScreen } from "@/navigation/stacks/registry";

export default [
  {
    name: "Delivery",
    getComponent: lazyScreen(() => import("./delivery-screen/DeliveryScreen"), "DeliveryScreen"),
    getId: ({ params }) => params?.deliveryId,
    initialParams: { pageType: PageType.Delivery, autoReportPageView: true },
  },
  {
    name: "Orders.Index",
    getComponent: lazyScreen(() => import("./list/OrdersIndexScreen"), "OrdersIndexScreen"),
    // TODO(orders): the screen reports its page view itself, with the notices that are unread.
    initialParams: { pageType: PageType.OrdersList, autoReportPageView: false },
  },
  {
    name: "OrderReceipt",
    getComponent: lazyScreen(() => import("./receipt/OrderReceiptScreen"), "OrderReceiptScreen"),
    initialParams: { pageType: PageType.OrderReceipt, autoReportPageView: true },
  },
  {
    name: "OrderManagement",
    getComponent: lazyScreen(() => import("./order-page/OrderPageScreen"), "OrderPageScreen"),
    // Links name an order by its bare id, other screens by its global one.
    getId: ({ params }) => params?.orderId && String(extractIdFromGID(params.orderId)),
    initialParams: {
      pageType: PageType.OrderManagement,
      autoReportPageView: true,
      mapParamsToPageViewConfig: mapOrderPageView,
    },
  },
] as const satisfies readonly StackScreen[];
