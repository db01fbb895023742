import { TrackingPixel } from "@/analytics/impressions/TrackingPixel";
import { useImpression } from "@/analytics/impressions/useImpression";
import { InteractionType, OrderEntityType } from "@/analytics/vocabulary";
import { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import { DELIVERY_CARD_LOOK } from "@/features/deliveries/screen/cardLook";
import { DeliveryCardLineItemsList } from "@/features/orders/order-details/DeliveryCardLineItemsList";
import { Caption, StoreLookCard } from "@/features/orders/store-look/StoreLookCard";
import { HStack, VStack } from "@/shared/components/layout/Stack";
import { PlaceholderBox } from "@/shared/components/placeholder/PlaceholderBox";
import { hasArrived } from "@/shop/orders/status/deliveryStatus";
import { countRemainingItems, getDeliveryItems } from "./deliveryItems";
import type { DeliveryOrderFragment } from "./deliveryOrder.generated";

/** The order that the package belongs to: whose it is, what of it is in here, and the way to all of it. */
export function DeliveryScreenOrderCard({ delivery }: { delivery: DeliveryOrderFragment }) {
  const { order, status } = delivery;
  const reportSeen = useImpression(
    () =>
      order && {
        type: "order_entity_impression",
        entityId: order.id,
        entityType: OrderEntityType.Order,
        sectionId: "order_card",
        yPos: -1,
      },
  );
  if (!order) return null;

  const { id: orderId, reze, lineItems } = order;
  const packed = getDeliveryItems(delivery);
  const remaining = countRemainingItems(lineItems?.nodes, packed);
  const ordered = lineItems?.nodes.length ?? 0;
  return (
    <TrackingPixel id={`delivery-screen-order-card-${orderId}`} onImpression={reportSeen}>
      <StoreLookCard
        testID="DeliveryScreenOrderCard"
        reze={reze}
        look={DELIVERY_CARD_LOOK}
        links={{
          orderId,
          page: PageType.Delivery,
          viewOrder: {
            interactionType: InteractionType.ViewOrder,
            entityType: OrderEntityType.Order,
            sectionId: "order_card",
          },
        }}
        footer={
          packed.length > 0
            ? remaining > 0 && (
                <Caption
                  textAlign="center"
                  testID="OrderCardItemsApart"
                  text={t("DeliveryScreen.OrderCard.RemainingItems", { count: remaining })}
                />
              )
            : ordered > 0 && (
                <Caption
                  textAlign="center"
                  testID="OrderCardItemsInOrder"
                  text={t("DeliveryScreen.OrderCard.AllItems", { count: ordered })}
                />
              )
        }
      >
        {packed.length > 0 && (
          <DeliveryCardLineItemsList lineItems={packed} order={order} isDelivered={hasArrived(status)} />
        )}
      </StoreLookCard>
    </TrackingPixel>
  );
}

/** While nothing is known of the package. */
export const DeliveryScreenOrderCardSkeleton = () => (
  <VStack {...DELIVERY_CARD_LOOK} padding="space-16" gap="space-16" testID="DeliveryScreenOrderCardSkeleton">
    <HStack gap="space-12" alignItems="center">
      <PlaceholderBox width={42} height={42} borderRadius="radius-12" />
      <VStack gap="space-4" flexShrink={1}>
        <PlaceholderBox isText width={80} height={20} />
        <PlaceholderBox isText width={160} height={20} />
      </VStack>
    </HStack>
    <VStack gap="space-8">
      <PlaceholderBox height={36} borderRadius="radius-8" />
      <PlaceholderBox height={36} borderRadius="radius-8" />
    </VStack>
  </VStack>
);
