import { PageType } from "@/core/currentPage/pageType";
import { lazyScreen } from "@/navigation/stacks/lazyScreen";
import type { StackScreen } from "@/navigation/stacks/registry";

const withoutHeader = { headerShown: false };

export default [
  {
    name: "Home.Following",
    getComponent: lazyScreen(() => import("./FollowingFeedScreen"), "FollowingFeedScreen"),
    initialParams: { pageType: PageType.FollowingFeed, autoReportPageView: true },
    options: withoutHeader,
  },
  {
    name: "Ads.Landing",
    getComponent: lazyScreen(() => import("./AdsLandingScreen"), "AdsLandingScreen"),
    initialParams: { pageType: PageType.AdsLanding, autoReportPageView: true },
    options: withoutHeader,
  },
  {
    name: "Feed.Section",
    getComponent: lazyScreen(() => import("./FeedSectionScreen"), "FeedSectionScreen"),
    initialParams: { pageType: PageType.FeedSection, autoReportPageView: true },
    options: withoutHeader,
  },
  {
    name: "Feed.ProductsSection",
    getComponent: lazyScreen(
      () => import("../legacy/sections/screen/ProductsSectionScreen"),
      "ProductsSectionScreen",
    ),
    initialParams: { pageType: PageType.FeedProductsSection, autoReportPageView: true },
    options: withoutHeader,
  },
  {
    name: "ShoppingEvent",
    getComponent: lazyScreen(() => import("./ShoppingEventScreen"), "ShoppingEventScreen"),
    initialParams: {
      pageType: PageType.Others,
      autoReportPageView: true,
      mapParamsToPageViewConfig: ({ eventSlug }) => ({ pageValue: eventSlug }),
    },
    options: withoutHeader,
  },
] as const satisfies readonly StackScreen[];
