import { PageType } from "@/core/currentPage/pageType";
import { lazyScreen } from "@/navigation/stacks/lazyScreen";
import type { StackScreen } from "@/navigation/stacks/registry";
import { type PolicyParams, policyPages } from "./policyPages";

export default [
  {
    name: "Store.Policies",
    getComponent: lazyScreen(() => import("./StorePoliciesScreen"), "StorePoliciesScreen"),
    initialParams: {
      pageType: PageType.Store,
      autoReportPageView: false,
      mapParamsToPageViewConfig: ({ rezeId }: { rezeId: string }) => ({ pageValue: rezeId }),
    },
  },
  {
    name: "Store.Policy",
    getComponent: lazyScreen(() => import("./StorePolicyScreen"), "StorePolicyScreen"),
    initialParams: {
      autoReportPageView: true,
      mapParamsToPageViewConfig: ({ type, rezeId }: PolicyParams) => ({
        pageType: policyPages[type].pageType,
        pageValue: rezeId,
      }),
    },
  },
] as const satisfies readonly StackScreen[];
