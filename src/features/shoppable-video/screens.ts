import { PageType } from "@/core/currentPage/pageType";
import type { StackScreen } from "@/navigation/stacks/registry";

export default [
  {
    name: "RezeVideo",
    getComponent: () => require("./ShoppableVideoScreen").ShoppableVideoScreen,
    initialParams: { pageType: PageType.Others, autoReportPageView: true },
    options: { headerShown: false },
  },
] as const satisfies readonly StackScreen[];
