import { PageType } from "@/core/currentPage/pageType";
import { lazyScreen } from "@/navigation/stacks/lazyScreen";
import type { StackScreen } from "@/navigation/stacks/registry";

export default [
  {
    name: "Category",
    getComponent: lazyScreen(() => import("./CategoryScreen"), "CategoryScreen"),
    initialParams: { pageType: PageType.Category, autoReportPageView: true },
    options: { headerShown: false },
  },
  {
    name: "ShoppingEvent",
    getComponent: lazyScreen(() => import("./event/ShoppingEventScreen"), "ShoppingEventScreen"),
    initialParams: {
      pageType: PageType.Others,
      autoReportPageView: true,
      mapParamsToPageViewConfig: ({ eventSlug }) => ({ pageValue: eventSlug }),
    },
    options: { headerShown: false },
  },
] as const satisfies readonly StackScreen[];
