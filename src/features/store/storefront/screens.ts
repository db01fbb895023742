import { PageType } from "@/core/currentPage/pageType";
import { lazyScreen } from "@/navigation/stacks/lazyScreen";
import type { StackScreen } from "@/navigation/stacks/registry";

export default [
  {
    name: "StorefrontWebview",
    getComponent: lazyScreen(() => import("./StorefrontWebviewScreen"), "StorefrontWebviewScreen"),
    initialParams: { pageType: PageType.StorefrontWebview, autoReportPageView: true },
    options: { headerShown: false },
  },
] as const satisfies readonly StackScreen[];
