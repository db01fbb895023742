import { PageType } from "@/core/currentPage/pageType";
import { lazyScreen } from "@/navigation/stacks/lazyScreen";
import type { StackScreen } from "@/navigation/stacks/registry";

export default [
  {
    name: "Store.OrderHistory",
    getComponent: lazyScreen(() => import("./OrderHistoryScreen"), "OrderHistoryScreen"),
    initialParams: { pageType: PageType.OrderHistory, autoReportPageView: true },
    getId: ({ params }) => params?.rezeId,
  },
] as const satisfies readonly StackScreen[];
