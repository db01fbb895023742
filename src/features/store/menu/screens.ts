import { lazyScreen } from "@/navigation/stacks/lazyScreen";
import type { StackScreen } from "@/navigation/stacks/registry";

export default [
  {
    name: "Store.Menu",
    getComponent: lazyScreen(() => import("./StoreMenuScreen"), "StoreMenuScreen"),
    initialParams: { autoReportPageView: false },
    options: { headerShown: false },
    getId: ({ params }) => params?.rezeId,
  },
] as const satisfies readonly StackScreen[];
