import { EntityType } from "@/analytics/vocabulary";
import { t } from "@/core/i18n/translator";
import type { TrackedOrder } from "@/features/feed/serverTypes";
import { useFeedTracking } from "@/features/feed/tracking/useFeedTracking";
import type { ContentNode } from "@/features/feed/types";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { formatDay } from "@/shop/orders/status/datePatterns";

export interface OrderInFeed {
  item: ContentNode<"OrderDeliveryCard">;
  order: TrackedOrder;
}

/** What every card of an order says, reports and opens. */
export function useOrderInFeed({ item, order }: OrderInFeed) {
  const { entityViewed, entityPressed } = useFeedTracking();
  const navigation = useTovoNavigation();
  const { id, createdAt, deliveryStatus, filteredLineItems } = order;
  const date = createdAt ? formatDay(createdAt) : "";
  const heading = t("Orders.Feed.OrderPlaced", { date });
  const images = filteredLineItems?.nodes.flatMap(({ lineItem }) => lineItem?.image ?? []) ?? [];
  const eventData = {
    entityId: id,
    entityType: EntityType.Order,
    item,
    entityStatus: deliveryStatus,
    entityHeading: heading,
    hasThumbnails: images.length > 0,
  };
  return {
    heading,
    images,
    pixel: { id: `order-view-${id}`, onImpression: () => entityViewed(eventData) },
    open() {
      entityPressed(eventData);
      navigation.navigate("OrderManagement", { orderId: id });
    },
  };
}
