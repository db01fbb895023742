import { PageType } from "@/core/currentPage/pageType";
import { lazyScreen } from "@/navigation/stacks/lazyScreen";
import type { StackScreen } from "@/navigation/stacks/registry";
import { withCustomizableAnimation } from "@/navigation/stacks/withCustomizableAnimation";

const fullScreenModal = { headerShown: false, presentation: "fullScreenModal" } as const;

export default [
  {
    name: "Shops.Boosted",
    getComponent: lazyScreen(() => import("./offers/OffersFeedScreen"), "OffersFeedScreen"),
    initialParams: { pageType: PageType.BoostedShops, autoReportPageView: true },
    options: withCustomizableAnimation({ headerShown: false }),
  },
  {
    name: "TovoCash.Activity",
    getComponent: lazyScreen(() => import("./activity/ActivityScreen"), "ActivityScreen"),
    initialParams: { pageType: PageType.TovoCashIndex, autoReportPageView: true },
  },
  {
    name: "TovoCashCollect",
    getComponent: lazyScreen(() => import("./claim-screens/TovoCashCollectScreen"), "TovoCashCollectScreen"),
    getId: ({ params }) => params?.voucherCode,
    initialParams: { pageType: PageType.TovoCashCollect, autoReportPageView: true },
    options: fullScreenModal,
  },
  {
    name: "TovoCashRewardVoucherCampaignCollect",
    getComponent: lazyScreen(
      () => import("./claim-screens/TovoCashRewardVoucherCampaignCollectScreen"),
      "TovoCashRewardVoucherCampaignCollectScreen",
    ),
    getId: ({ params }) => params?.campaignHandle,
    initialParams: {
      pageType: PageType.TovoCashRewardVoucherCampaignCollect,
      autoReportPageView: true,
      mapParamsToPageViewConfig: ({ campaignHandle }) => ({ pageValue: campaignHandle }),
    },
    options: fullScreenModal,
  },
] as const satisfies readonly StackScreen[];
