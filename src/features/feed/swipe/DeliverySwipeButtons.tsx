import { DeliveryMethodType } from "@app/schema";
import type { ReactNode } from "react";
import { TrackingPixel } from "@/analytics/impressions/TrackingPixel";
import { EntityType } from "@/analytics/vocabulary";
import { safeFireAndForget } from "@/core/crash/bugsnag";
import { t } from "@/core/i18n/translator";
import type { TrackedDelivery } from "@/features/feed/serverTypes";
import { useFeedTracking } from "@/features/feed/tracking/useFeedTracking";
import type { FeedSection } from "@/features/feed/types";
import { SwipeActionButton } from "@/shared/components/swipeable/SwipeActionButton";
import { useMarkDeliveryAsDelivered } from "@/shop/orders/useMarkDeliveryAsDelivered";
import { useDeliveryArchivedStateUpdate } from "./useDeliveryArchivedStateUpdate";
import { useRemoveSectionWithAnimation } from "./useRemoveSection";

interface DeliverySwipeButtonProps {
  section: FeedSection;
  delivery: TrackedDelivery;
}

export function ArchiveDeliveryButton({ section, delivery }: DeliverySwipeButtonProps) {
  const { entityActionPressed } = useFeedTracking();
  const { animate } = useRemoveSectionWithAnimation();
  const updateArchivedState = useDeliveryArchivedStateUpdate();
  const event = eventOf(section, delivery, EntityType.ArchiveDeliveryButton);

  const archive = async () => {
    const isArchived = await updateArchivedState({ id: delivery.id, archived: true });
    if (!isArchived) throw new Error("The delivery was not archived");
  };
  const press = () => {
    entityActionPressed(event);
    safeFireAndForget(() => animate(section.__typename, section.id, archive));
  };
  return (
    <SeenButton id={`delivery-archive-swipe-button-delivery-${delivery.id}`} event={event}>
      <SwipeActionButton
        testID="swipe-action-delivery-archive"
        iconName="archived-order"
        text={t("TrackingScreen.SwipeActions.DeliveryArchive")}
        width={80}
        onPress={press}
      />
    </SeenButton>
  );
}

export function MarkAsDeliveredButton({ section, delivery }: DeliverySwipeButtonProps) {
  const { entityActionPressed } = useFeedTracking();
  const markAsDelivered = useMarkDeliveryAsDelivered();
  const event = eventOf(section, delivery, EntityType.MarkAsDeliveredButton);

  const press = () => {
    entityActionPressed(event);
    void markAsDelivered(delivery.id);
  };
  return (
    <SeenButton id={`delivery-mark-as-delivered-swipe-button-delivery-${delivery.id}`} event={event}>
      <SwipeActionButton
        testID="swipe-action-delivery-mark-as-delivered"
        iconName="checkmark-circle"
        text={
          delivery.deliveryMethodType === DeliveryMethodType.PICK_UP
            ? t("TrackingScreen.SwipeActions.DeliveryMarkAsPickedUp")
            : t("TrackingScreen.SwipeActions.DeliveryMarkAsDelivered")
        }
        width={90}
        onPress={press}
      />
    </SeenButton>
  );
}

/** A section fills its row: it has no column. */
const eventOf = ({ yPos, absoluteYPos }: FeedSection, { id }: TrackedDelivery, entityType: EntityType) => ({
  entityId: id,
  entityType,
  xPos: -1,
  yPos,
  absoluteYPos,
});

interface SeenButtonProps {
  id: string;
  event: ReturnType<typeof eventOf>;
  children: ReactNode;
}

function SeenButton({ id, event, children }: SeenButtonProps) {
  const { entityActionImpressed } = useFeedTracking();
  return (
    <TrackingPixel id={id} eventData={event} onImpression={entityActionImpressed}>
      {children}
    </TrackingPixel>
  );
}
