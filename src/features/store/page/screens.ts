import { PageType } from "@/core/currentPage/pageType";
import { lazyScreen } from "@/navigation/stacks/lazyScreen";
import type { StackScreen } from "@/navigation/stacks/registry";
import { withCustomizableAnimation } from "@/navigation/stacks/withCustomizableAnimation";

export default [
  {
    name: "Store.Index",
    getComponent: lazyScreen(() => import("./StoreScreen"), "StoreScreen"),
    initialParams: {
      pageType: PageType.Store,
      autoReportPageView: true,
      mapParamsToPageViewConfig: ({ rezeId }: { rezeId: string }) => ({ pageValue: rezeId }),
    },
    options: withCustomizableAnimation({ headerShown: false }),
    getId: ({ params }) => params?.rezeId,
  },
] as const satisfies readonly StackScreen[];
