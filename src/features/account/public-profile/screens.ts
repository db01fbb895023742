import { PageType } from "@/core/currentPage/pageType";
import { lazyScreen } from "@/navigation/stacks/lazyScreen";
import type { StackScreen } from "@/navigation/stacks/registry";

export default [
  {
    name: "Account.EditProfile",
    getComponent: lazyScreen(() => import("./BuyerProfileEditScreen"), "BuyerProfileEditScreen"),
    initialParams: { pageType: PageType.BuyerProfileEdit, autoReportPageView: true },
  },
  {
    name: "Account.Profile",
    getComponent: lazyScreen(() => import("./BuyerProfileScreen"), "BuyerProfileScreen"),
    initialParams: { pageType: PageType.BuyerProfile, autoReportPageView: true },
    getId: ({ params }) => params?.handle,
  },
] as const satisfies readonly StackScreen[];
