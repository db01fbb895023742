import { PageType } from "@/core/currentPage/pageType";
import { lazyScreen } from "@/navigation/stacks/lazyScreen";
import type { StackScreen } from "@/navigation/stacks/registry";
import { type SearchRouteParams, searchIdOf, searchParamsOf } from "./searchParams";

const search = {
  getComponent: lazyScreen(() => import("./screen/ModularSearchScreen"), "ModularSearchScreen"),
  initialParams: {
    pageType: PageType.DiscoverySearchScreen,
    autoReportPageView: true,
    mapParamsToPageViewConfig: (params: SearchRouteParams) => ({
      referralSectionName: searchParamsOf(params).referralSectionName,
    }),
  },
  options: { headerShown: false },
  getId: ({ params }: { params?: SearchRouteParams }) => searchIdOf(params),
} satisfies Partial<StackScreen>;

export default [
  // One screen under two names: links from elsewhere know it by both.
  { name: "DiscoverySearch", ...search },
  { name: "Home.DiscoverySearch", ...search },
  {
    name: "ProductCanvas",
    getComponent: lazyScreen(() => import("./canvas/ProductCanvasScreen"), "ProductCanvasScreen"),
    initialParams: { pageType: PageType.DiscoverySearchScreen, autoReportPageView: true },
    options: { headerShown: false },
    // From one canvas products lead on to others.
    getId: ({ params }) => JSON.stringify([params?.query, params?.seedProductId]),
  },
] as const satisfies readonly StackScreen[];
