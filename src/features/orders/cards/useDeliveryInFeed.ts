import { EntityType } from "@/analytics/vocabulary";
import { useFeedSectionContext } from "@/features/feed/context/sectionContext";
import { useFeedNavigation } from "@/features/feed/navigation/useFeedNavigation";
import type { TrackedDelivery } from "@/features/feed/serverTypes";
import { useFeedTracking } from "@/features/feed/tracking/useFeedTracking";
import type { ContentNode } from "@/features/feed/types";
import { useReturnsToApp } from "@/platform/appState";
import { formatDeliveryHeadline } from "@/shop/orders/status/deliveryStatus";
import { deliveryA11yLabel, deliveryTitle } from "@/shop/orders/status/deliveryTitle";

export interface DeliveryInFeed {
  item: ContentNode<"OrderDeliveryCard">;
  delivery: TrackedDelivery;
}

/** What every card of a package says, reports and opens. */
export function useDeliveryInFeed({ item, delivery }: DeliveryInFeed) {
  const { generateTrackingId } = useFeedSectionContext();
  const { entityViewed, entityPressed } = useFeedTracking();
  const { goToDelivery } = useFeedNavigation();
  useReturnsToApp();
  const entity = { entityId: delivery.id, entityType: EntityType.Delivery };
  return {
    title: deliveryTitle(delivery),
    subtitle: formatDeliveryHeadline(delivery),
    accessibilityLabel: deliveryA11yLabel(delivery),
    pixel: { id: generateTrackingId(entity), onImpression: () => entityViewed({ ...entity, item }) },
    open() {
      entityPressed({ ...entity, item });
      goToDelivery(delivery);
    },
  };
}
