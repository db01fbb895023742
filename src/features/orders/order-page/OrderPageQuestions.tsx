import type { NetworkStatus } from "@apollo/client";
import { OrderDeliveryStatus } from "@app/schema";
import { PageType } from "@/core/currentPage/pageType";
import { RatingContainer } from "@/features/orders/rating/RatingContainer";
import { useOrderTrackingCSAT } from "@/features/orders/survey/useOrderTrackingCSAT";
import { useOrderTrackingCSATSampling } from "@/features/orders/survey/useOrderTrackingCSATSampling";
import type { OrderManagementQuery } from "./orderPage.generated";

interface Props {
  order: OrderManagementQuery["order"] | undefined;
  networkStatus: NetworkStatus;
  /** Nobody is asked while confetti falls. */
  isCelebrating: boolean;
}

/** What the user is asked once they have seen their order: how tracking works for them, or to rate the app. */
export function OrderPageQuestions({ order, networkStatus, isCelebrating }: Props) {
  const { orderTrackingCSATUserSamplingStatus } = useOrderTrackingCSATSampling();
  useOrderTrackingCSAT("order_tracking", orderTrackingCSATUserSamplingStatus === "sampled");
  return (
    <RatingContainer
      page={PageType.OrderManagement}
      delay={3000}
      enabled={order?.deliveryStatus === OrderDeliveryStatus.delivered && !isCelebrating}
      rezeName={order?.reze?.name}
      networkStatus={networkStatus}
    />
  );
}
