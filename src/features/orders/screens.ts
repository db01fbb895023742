import { PageType } from "@/core/currentPage/pageType";
import { extractIdFromGID } from "@/core/lib/globalIds";
import { mapOrderPageView } from "@/navigation/pageViews/mappings";
import { lazyScreen } from "@/navigation/stacks/lazyScreen";
import type { StackScreen } from "@/navigation/stacks/registry";

export default [
  {
    name: "ArchivedOrders",
    getComponent: lazyScreen(() => import("./past/ArchivedDeliveriesScreen"), "ArchivedDeliveriesScreen"),
    initialParams: { pageType: PageType.ArchivedDeliveries, autoReportPageView: true },
  },
  {
    name: "BuyAgainProducts",
    getComponent: lazyScreen(() => import("./buy-again/BuyAgainProductsScreen"), "BuyAgainProductsScreen"),
    initialParams: { pageType: PageType.BuyAgainProducts, autoReportPageView: true },
    options: { headerShown: false },
  },
  {
    name: "CarbonDetails",
    getComponent: lazyScreen(() => import("./carbon/CarbonDetailsScreen"), "CarbonDetailsScreen"),
  },
  {
    name: "OrderHistory",
    getComponent: lazyScreen(() => import("./history/OrderHistoryScreenV2"), "OrderHistoryScreenV2"),
    initialParams: { pageType: PageType.OrderHistoryV2, autoReportPageView: true },
    options: { headerShown: false },
  },
  {
    name: "Orders.Index",
    getComponent: lazyScreen(() => import("./list/OrdersIndexScreen"), "OrdersIndexScreen"),
    // It reports its first page view itself: the list with the notices that are unread, the feed under its own name.
    initialParams: { pageType: PageType.OrdersList, autoReportPageView: "returns" },
    options: { headerShown: false },
  },
  {
    name: "Orders.Past",
    getComponent: lazyScreen(() => import("./past/PastOrdersScreen"), "PastOrdersScreen"),
    initialParams: { pageType: PageType.PastDeliveries, autoReportPageView: true },
  },
  {
    name: "OrdersSearch",
    getComponent: lazyScreen(() => import("./search/OrdersSearchScreen"), "OrdersSearchScreen"),
    initialParams: { pageType: PageType.OrdersList, autoReportPageView: false },
    options: { headerShown: false },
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
  {
    name: "Feed.ProductsSection",
    getComponent: lazyScreen(
      () => import("./recommendations/screen/ProductsSectionScreen"),
      "ProductsSectionScreen",
    ),
    initialParams: {
      pageType: PageType.FeedProductsSection,
      autoReportPageView: true,
      mapParamsToPageViewConfig: ({ sectionId }: { sectionId: string }) => ({ pageValue: sectionId }),
    },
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
    name: "Store.OrderHistory",
    getComponent: lazyScreen(() => import("./store-history/OrderHistoryScreen"), "OrderHistoryScreen"),
    initialParams: { pageType: PageType.OrderHistory, autoReportPageView: true },
    getId: ({ params }) => params?.rezeId,
  },
] as const satisfies readonly StackScreen[];
