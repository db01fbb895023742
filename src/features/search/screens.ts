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

/** One screen under two names: links from elsewhere know it by both. */
export default [
  { name: "DiscoverySearch", ...search },
  { name: "Home.DiscoverySearch", ...search },
] as const satisfies readonly StackScreen[];
