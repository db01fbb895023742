import { PageType } from "@/core/currentPage/pageType";
import { lazyScreen } from "@/navigation/stacks/lazyScreen";
import type { StackScreen } from "@/navigation/stacks/registry";
import { withCustomizableAnimation } from "@/navigation/stacks/withCustomizableAnimation";

export default [
  {
    name: "Store.Index",
    getComponent: lazyScreen(() => import("./StoreScreenWrapper"), "StoreScreenWrapper"),
    initialParams: {
      pageType: PageType.Store,
      autoReportPageView: true,
      mapParamsToPageViewConfig: ({ rezeId }: { rezeId: string }) => ({ pageValue: rezeId }),
    },
    options: withCustomizableAnimation({ headerShown: false }),
    getId: ({ params }) => params?.rezeId,
  },
  {
    name: "Store.ByHandle",
    getComponent: lazyScreen(() => import("./StoreScreenByHandle"), "StoreScreenByHandle"),
    initialParams: { makesWay: true },
    options: { headerShown: false },
    getId: ({ params }) => params?.id,
  },
] as const satisfies readonly StackScreen[];
