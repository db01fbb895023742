import { PageType } from "@/core/currentPage/pageType";
import { lazyScreen } from "@/navigation/stacks/lazyScreen";
import type { StackScreen } from "@/navigation/stacks/registry";

export default [
  {
    name: "Favorites",
    getComponent: lazyScreen(() => import("./favorites/FavoritesScreen"), "FavoritesScreen"),
    initialParams: { pageType: PageType.FavoritesTab, autoReportPageView: true },
  },
  {
    name: "ProductListDetails",
    getComponent: lazyScreen(() => import("./details/ProductListDetailsScreen"), "ProductListDetailsScreen"),
    initialParams: { pageType: PageType.ProductListDetails, autoReportPageView: true },
  },
] as const satisfies readonly StackScreen[];
