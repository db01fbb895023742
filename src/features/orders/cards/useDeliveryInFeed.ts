import { EntityType } from "@/analytics/vocabulary";
import { t } from "@/core/i18n/translator";
import { useFeedSectionContext } from "@/features/feed/context/sectionContext";
import { useFeedNavigation } from "@/features/feed/navigation/useFeedNavigation";
import type { TrackedDelivery } from "@/features/feed/serverTypes";
import { useFeedTracking } from "@/features/feed/tracking/useFeedTracking";
import type { ContentNode } from "@/features/feed/types";
import { formatDeliveryHeadline } from "@/features/orders/status/deliveryStatus";

export interface DeliveryInFeed {
  item: ContentNode<"OrderDeliveryCard">;
  delivery: TrackedDelivery;
}

/** What every card of a package says, reports and opens. */
export function useDeliveryInFeed({ item, delivery }: DeliveryInFeed) {
  const { generateTrackingId } = useFeedSectionContext();
  const { entityViewed, entityPressed } = useFeedTracking();
  const { goToDelivery } = useFeedNavigation();
  const { id, customName, sellerName, tracker } = delivery;
  const entity = { entityId: id, entityType: EntityType.Delivery };

  const carrierName = tracker?.carrierInfo?.name;
  const title = customName || sellerName || carrierName || "";
  const subtitle = formatDeliveryHeadline(delivery);
  return {
    title,
    subtitle,
    accessibilityLabel: [title, subtitle, carrierName && t("OrdersList.ItemsA11y.Tracker", { carrierName })]
      .filter(Boolean)
      .join(", "),
    pixel: { id: generateTrackingId(entity), onImpression: () => entityViewed({ ...entity, item }) },
    open() {
      entityPressed({ ...entity, item });
      goToDelivery(delivery);
    },
  };
}
