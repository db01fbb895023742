import { PageType } from "@/core/currentPage/pageType";
import { lazyScreen } from "@/navigation/stacks/lazyScreen";
import type { StackScreen } from "@/navigation/stacks/registry";

export default [
  {
    name: "Store.Followed",
    getComponent: lazyScreen(() => import("./FollowedShopsScreen"), "FollowedShopsScreen"),
    initialParams: {
      pageType: PageType.FollowingFeed,
      pageValue: "followed_shops",
      autoReportPageView: true,
    },
  },
  {
    name: "Home.Following",
    getComponent: lazyScreen(() => import("./FollowingFeedScreen"), "FollowingFeedScreen"),
    initialParams: { pageType: PageType.FollowingFeed, autoReportPageView: true },
    options: { headerShown: false },
  },
] as const satisfies readonly StackScreen[];
