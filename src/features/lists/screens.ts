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
  {
    name: "ProductListInvite",
    getComponent: lazyScreen(() => import("./people/ProductListInviteScreen"), "ProductListInviteScreen"),
    initialParams: { pageType: PageType.ProductListDetails, autoReportPageView: true },
  },
  {
    name: "AddRecommendationsToProductList",
    getComponent: lazyScreen(
      () => import("./add-products/AddRecommendationsToProductListScreen"),
      "AddRecommendationsToProductListScreen",
    ),
    initialParams: { pageType: PageType.ProductListDetails, autoReportPageView: true },
  },
  {
    name: "FeaturedMerchants",
    getComponent: lazyScreen(() => import("./details/FeaturedMerchantsScreen"), "FeaturedMerchantsScreen"),
    initialParams: { pageType: PageType.ProductListDetails, autoReportPageView: true },
    // It draws its own.
    options: { headerShown: false },
  },
] as const satisfies readonly StackScreen[];
