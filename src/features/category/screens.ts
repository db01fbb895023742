import { PageType } from "@/core/currentPage/pageType";
import type { StackScreen } from "@/navigation/stacks/registry";

export default [
  {
    name: "Category",
    getComponent: () => require("./CategoryScreen").CategoryScreen,
    initialParams: { pageType: PageType.Category, autoReportPageView: true },
    options: { headerShown: false },
  },
] as const satisfies readonly StackScreen[];
