import { PageType } from "@/core/currentPage/pageType";
import { lazyScreen } from "@/navigation/stacks/lazyScreen";
import type { StackScreen } from "@/navigation/stacks/registry";

export default [
  {
    name: "Account.Personalization",
    getComponent: lazyScreen(
      () => import("./BuyerPreferencePersonalization"),
      "BuyerPreferencePersonalization",
    ),
    initialParams: { pageType: PageType.BuyerPreferencePersonalization, autoReportPageView: true },
    getId: ({ params }) => params?.profileId,
  },
] as const satisfies readonly StackScreen[];
