import { PageType } from "@/core/currentPage/pageType";
import { lazyScreen } from "@/navigation/stacks/lazyScreen";
import type { StackScreen } from "@/navigation/stacks/registry";

export default [
  {
    name: "Account.Home",
    getComponent: lazyScreen(() => import("./AccountScreen"), "AccountScreen"),
    initialParams: { pageType: PageType.AccountProfile, autoReportPageView: true },
    options: { headerShown: false },
  },
] as const satisfies readonly StackScreen[];
