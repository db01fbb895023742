import { PageType } from "@/core/currentPage/pageType";
import type { StackScreen } from "@/navigation/stacks/registry";

export default [
  {
    name: "Home.Index",
    // The one screen of the first load: every visit has it, so a file of its own would only come later.
    getComponent: () => require("./HomeFeedScreen").HomeFeedScreen,
    initialParams: { pageType: PageType.TovoHome, autoReportPageView: true },
    options: { headerShown: false },
  },
] as const satisfies readonly StackScreen[];
