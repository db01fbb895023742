import { PageType } from "@/core/currentPage/pageType";
import { lazyScreen } from "@/navigation/stacks/lazyScreen";
import type { StackScreen } from "@/navigation/stacks/registry";

export default [
  {
    name: "Minis.List",
    getComponent: lazyScreen(() => import("./MinisListScreen"), "MinisListScreen"),
    initialParams: { pageType: PageType.MinisList, autoReportPageView: true },
  },
] as const satisfies readonly StackScreen[];
