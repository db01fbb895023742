import { PageType } from "@/core/currentPage/pageType";
import { lazyScreen } from "@/navigation/stacks/lazyScreen";
import type { StackScreen } from "@/navigation/stacks/registry";

export default [
  {
    name: "RezeVideo",
    getComponent: lazyScreen(() => import("./ShoppableVideoScreen"), "ShoppableVideoScreen"),
    initialParams: { pageType: PageType.Others, autoReportPageView: true },
    options: { headerShown: false },
  },
] as const satisfies readonly StackScreen[];
