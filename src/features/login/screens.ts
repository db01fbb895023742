import { PageType } from "@/core/currentPage/pageType";
import type { StackScreen } from "@/navigation/stacks/registry";

export default [
  {
    name: "Account.Login",
    getComponent: () => require("./AccountLoginScreen").AccountLoginScreen,
    initialParams: { pageType: PageType.AccountLogin, autoReportPageView: true },
    options: { headerShown: false },
  },
] as const satisfies readonly StackScreen[];
