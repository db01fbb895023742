import { PageType } from "@/core/currentPage/pageType";
import { lazyScreen } from "@/navigation/stacks/lazyScreen";
import type { StackScreen } from "@/navigation/stacks/registry";

export default [
  {
    name: "Store.Menu",
    getComponent: lazyScreen(() => import("./StoreMenuScreen"), "StoreMenuScreen"),
    initialParams: {
      pageType: PageType.Store,
      // The user is still at the same store.
      autoReportPageView: false,
      mapParamsToPageViewConfig: ({ rezeId }: { rezeId: string }) => ({ pageValue: rezeId }),
    },
    options: { headerShown: false },
    getId: ({ params }) => params?.rezeId,
  },
] as const satisfies readonly StackScreen[];
