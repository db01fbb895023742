import { PageType } from "@/core/currentPage/pageType";
import { lazyScreen } from "@/navigation/stacks/lazyScreen";
import type { StackScreen } from "@/navigation/stacks/registry";

export default [
  {
    name: "Account.Login",
    getComponent: lazyScreen(() => import("./AccountLoginScreen"), "AccountLoginScreen"),
    initialParams: { pageType: PageType.AccountLogin, autoReportPageView: true },
    options: { headerShown: false },
  },
] as const satisfies readonly StackScreen[];
