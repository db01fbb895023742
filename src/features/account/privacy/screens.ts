import { PageType } from "@/core/currentPage/pageType";
import { lazyScreen } from "@/navigation/stacks/lazyScreen";
import type { StackScreen } from "@/navigation/stacks/registry";

export default [
  {
    name: "Account.Privacy",
    getComponent: lazyScreen(() => import("./DataPrivacyScreen"), "DataPrivacyScreen"),
    initialParams: { pageType: PageType.AccountSettings, autoReportPageView: true },
  },
] as const satisfies readonly StackScreen[];
