import { PageType } from "@/core/currentPage/pageType";
import { HEADER_TRANSPARENT_OPTIONS } from "@/navigation/chrome/heroHeader";
import { lazyScreen } from "@/navigation/stacks/lazyScreen";
import type { StackScreen } from "@/navigation/stacks/registry";

export default [
  {
    name: "AddDelivery",
    getComponent: lazyScreen(() => import("./add/AddDeliveryScreen"), "AddDeliveryScreen"),
    initialParams: { pageType: PageType.AddDelivery, autoReportPageView: true },
  },
  {
    name: "Delivery",
    getComponent: lazyScreen(() => import("./screen/DeliveryScreen"), "DeliveryScreen"),
    getId: ({ params }) => params?.deliveryId,
    options: HEADER_TRANSPARENT_OPTIONS,
    initialParams: {
      pageType: PageType.Delivery,
      autoReportPageView: true,
      mapParamsToPageViewConfig: ({ deliveryId }: { deliveryId: string }) => ({ pageValue: deliveryId }),
    },
  },
  {
    name: "EditDeliveryModal",
    getComponent: lazyScreen(() => import("./add/EditDeliveryScreen"), "EditDeliveryScreen"),
    getId: ({ params }) => params?.deliveryId,
    initialParams: { autoReportPageView: false },
  },
] as const satisfies readonly StackScreen[];
