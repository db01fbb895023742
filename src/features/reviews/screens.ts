import { PageType } from "@/core/currentPage/pageType";
import { mapReviewPageView } from "@/navigation/pageViews/mappings";
import { lazyScreen } from "@/navigation/stacks/lazyScreen";
import type { StackScreen } from "@/navigation/stacks/registry";
import type { ProductReviewsParams } from "./lists/ProductReviewsScreen";

export default [
  {
    name: "AllMerchantReviewsDisplay",
    getComponent: lazyScreen(() => import("./lists/AllMerchantReviewsScreen"), "AllMerchantReviewsScreen"),
    initialParams: { pageType: PageType.AllMerchantReviewsDisplay, autoReportPageView: true },
  },
  {
    name: "ProductReviews",
    getComponent: lazyScreen(() => import("./lists/ProductReviewsScreen"), "ProductReviewsScreen"),
    initialParams: {
      pageType: PageType.Product,
      autoReportPageView: true,
      mapParamsToPageViewConfig: ({ productId }: ProductReviewsParams) => ({ pageValue: productId }),
    },
  },
  {
    name: "ReviewLineItem",
    getComponent: lazyScreen(() => import("./write/ReviewLineItemScreen"), "ReviewLineItemScreen"),
    initialParams: {
      pageType: PageType.ReviewLineItem,
      autoReportPageView: true,
      mapParamsToPageViewConfig: mapReviewPageView,
    },
  },
  {
    name: "ReviewSuccess",
    getComponent: lazyScreen(() => import("./write/ReviewSuccessScreen"), "ReviewSuccessScreen"),
    initialParams: { pageType: PageType.ReviewSuccess, autoReportPageView: true },
  },
] as const satisfies readonly StackScreen[];
