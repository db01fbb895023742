import { PageType } from "@/core/currentPage/pageType";
import type { StackScreen } from "@/navigation/stacks/registry";

/** How the screens of a plan of instalments are reported. */
export const planPage = {
  pageType: PageType.InstallmentDetails,
  autoReportPageView: true,
  mapParamsToPageViewConfig: ({ orderId, payOrderId }) => ({ pageValue: orderId ?? payOrderId }),
} satisfies StackScreen["initialParams"];
