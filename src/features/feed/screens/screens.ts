import { PageType } from "@/core/currentPage/pageType";
import type { StackScreen } from "@/navigation/stacks/registry";

const withoutHeader = { headerShown: false };

export default [
  {
    name: "Home.Following",
    getComponent: () => require("./FollowingFeedScreen").FollowingFeedScreen,
    initialParams: { pageType: PageType.FollowingFeed, autoReportPageView: true },
    options: withoutHeader,
  },
  {
    name: "Ads.Landing",
    getComponent: () => require("./AdsLandingScreen").AdsLandingScreen,
    initialParams: { pageType: PageType.AdsLanding, autoReportPageView: true },
    options: withoutHeader,
  },
  {
    name: "Feed.Section",
    getComponent: () => require("./FeedSectionScreen").FeedSectionScreen,
    initialParams: { pageType: PageType.FeedSection, autoReportPageView: true },
    options: withoutHeader,
  },
  {
    name: "Feed.ProductsSection",
    getComponent: () => require("../legacy/sections/screen/ProductsSectionScreen").ProductsSectionScreen,
    initialParams: { pageType: PageType.FeedProductsSection, autoReportPageView: true },
    options: withoutHeader,
  },
  {
    name: "ShoppingEvent",
    getComponent: () => require("./ShoppingEventScreen").ShoppingEventScreen,
    initialParams: {
      pageType: PageType.Others,
      autoReportPageView: true,
      mapParamsToPageViewConfig: ({ eventSlug }) => ({ pageValue: eventSlug }),
    },
    options: withoutHeader,
  },
] as const satisfies readonly StackScreen[];
