import { PageType } from "@/core/currentPage/pageType";
import { lazyScreen } from "@/navigation/stacks/lazyScreen";
import type { StackScreen } from "@/navigation/stacks/registry";

export default [
  {
    name: "RequestReturn",
    getComponent: lazyScreen(() => import("./request/RequestReturnScreen"), "RequestReturnScreen"),
    initialParams: { pageType: PageType.RequestReturn, autoReportPageView: true },
  },
  {
    name: "RequestExternalReturn",
    getComponent: lazyScreen(() => import("./RequestExternalReturnScreen"), "RequestExternalReturnScreen"),
    initialParams: { pageType: PageType.RequestExternalReturn, autoReportPageView: true },
    options: { headerShown: false },
  },
  {
    name: "ReturnDetails",
    getComponent: lazyScreen(() => import("./details/ReturnDetailsScreen"), "ReturnDetailsScreen"),
    getId: ({ params }) => params?.returnId,
    initialParams: { pageType: PageType.ReturnDetails, autoReportPageView: true },
  },
] as const satisfies readonly StackScreen[];
