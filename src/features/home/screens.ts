import { PageType } from "@/core/currentPage/pageType";
import type { StackScreen } from "@/navigation/stacks/registry";

export default [
  {
    name: "Home.Index",
    getComponent: () => require("./HomeFeedScreen").HomeFeedScreen,
    initialParams: { pageType: PageType.TovoHome, autoReportPageView: true },
    options: { headerShown: false },
  },
] as const satisfies readonly StackScreen[];
