import { PageType } from "@/core/currentPage/pageType";
import { lazyScreen } from "@/navigation/stacks/lazyScreen";
import type { StackScreen } from "@/navigation/stacks/registry";

const withoutHeader = { headerShown: false };

export default [
  {
    name: "Ads.Landing",
    getComponent: lazyScreen(() => import("./AdsLandingScreen"), "AdsLandingScreen"),
    initialParams: { pageType: PageType.AdsLanding, autoReportPageView: true },
    options: withoutHeader,
  },
  {
    name: "Feed.Section",
    getComponent: lazyScreen(() => import("./FeedSectionScreen"), "FeedSectionScreen"),
    initialParams: {
      pageType: PageType.FeedSection,
      autoReportPageView: true,
      mapParamsToPageViewConfig: ({ sectionGid }: { sectionGid: string }) => ({ pageValue: sectionGid }),
    },
    options: withoutHeader,
  },
] as const satisfies readonly StackScreen[];
