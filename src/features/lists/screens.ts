import { PageType } from "@/core/currentPage/pageType";
import { lazyScreen } from "@/navigation/stacks/lazyScreen";
import type { StackScreen } from "@/navigation/stacks/registry";

const ofList = {
  pageType: PageType.ProductListDetails,
  autoReportPageView: true,
  mapParamsToPageViewConfig: ({ publicId, publicListId }: { publicId?: string; publicListId?: string }) => ({
    pageValue: publicId ?? publicListId,
  }),
};

export default [
  {
    name: "Favorites",
    getComponent: lazyScreen(() => import("./favorites/FavoritesScreen"), "FavoritesScreen"),
    initialParams: { pageType: PageType.FavoritesTab, autoReportPageView: true },
  },
  {
    name: "ProductListDetails",
    getComponent: lazyScreen(() => import("./details/ProductListDetailsScreen"), "ProductListDetailsScreen"),
    initialParams: ofList,
  },
  {
    name: "ProductListInvite",
    getComponent: lazyScreen(() => import("./people/ProductListInviteScreen"), "ProductListInviteScreen"),
    initialParams: ofList,
  },
  {
    name: "AddRecommendationsToProductList",
    getComponent: lazyScreen(
      () => import("./add-products/AddRecommendationsToProductListScreen"),
      "AddRecommendationsToProductListScreen",
    ),
    initialParams: ofList,
  },
  {
    name: "FeaturedMerchants",
    getComponent: lazyScreen(() => import("./details/FeaturedMerchantsScreen"), "FeaturedMerchantsScreen"),
    initialParams: ofList,
    // It draws its own.
    options: { headerShown: false },
  },
] as const satisfies readonly StackScreen[];
