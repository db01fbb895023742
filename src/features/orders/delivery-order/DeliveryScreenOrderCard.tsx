import { TrackingPixel } from "@/analytics/impressions/TrackingPixel";
import { useImpression } from "@/analytics/impressions/useImpression";
import { useQuillet } from "@/analytics/useQuillet";
import { InteractionType, OrderEntityType } from "@/analytics/vocabulary";
import { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import { MerchantLockup } from "@/features/cart/card/MerchantLockup";
import { DELIVERY_CARD_LOOK } from "@/features/orders/delivery-screen/cardLook";
import { DeliveryCardLineItemsList } from "@/features/orders/order-details/DeliveryCardLineItemsList";
import { packedItems } from "@/features/orders/order-details/packedItems";
import { useNavigateToStore } from "@/features/store/useNavigateToStore";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { Box } from "@/shared/components/box/Box";
import { Button } from "@/shared/components/buttons/Button";
import { VStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import type { DeliveryOrderFragment } from "./deliveryOrder.generated";
import { countRemainingItems } from "./remainingItems";

/** The order that the package belongs to: whose it is, what of it is in here, and the way to all of it. */
export function DeliveryScreenOrderCard({ delivery }: { delivery: DeliveryOrderFragment }) {
  const { order, deliveryLineItems } = delivery;
  const { reportEvent } = useQuillet();
  const navigation = useTovoNavigation();
  const { navigateToStore } = useNavigateToStore();
  const about = {
    entityId: order?.id,
    entityType: OrderEntityType.Order,
    sectionId: "order_card",
    yPos: -1,
  };
  const reportSeen = useImpression(() => order && { type: "order_entity_impression", ...about });
  if (!order) return null;

  const { id: orderId, reze, lineItems } = order;
  const packed = packedItems(deliveryLineItems);
  const remaining = countRemainingItems(lineItems?.nodes, packed);
  const ordered = lineItems?.nodes.length ?? 0;
  return (
    <TrackingPixel id={`delivery-screen-order-card-${orderId}`} onImpression={reportSeen}>
      <Box {...DELIVERY_CARD_LOOK} padding="space-16" gap="space-16" testID="DeliveryScreenOrderCard">
        {reze && (
          <MerchantLockup
            rezeName={reze.name ?? ""}
            image={reze.visualTheme?.logoImage}
            onPress={() => navigateToStore({ source: PageType.Delivery, params: { rezeId: reze.id } })}
          />
        )}
        {packed.length > 0 && <DeliveryCardLineItemsList lineItems={packed} order={order} />}
        <VStack gap="space-8">
          <Button
            variant="tertiary"
            text={t("DeliveryScreen.OrderCard.ViewOrderDetails")}
            onPress={() => {
              reportEvent({
                type: "order_entity_interaction",
                interactionType: InteractionType.ViewOrder,
                ...about,
              });
              navigation.navigate("OrderManagement", { orderId });
            }}
          />
          {packed.length > 0 && remaining > 0 && (
            <Count
              testID="OrderCardItemsApart"
              text={t("DeliveryScreen.OrderCard.RemainingItems", { count: remaining })}
            />
          )}
          {packed.length === 0 && ordered > 0 && (
            <Count
              testID="OrderCardItemsInOrder"
              text={t("DeliveryScreen.OrderCard.AllItems", { count: ordered })}
            />
          )}
        </VStack>
      </Box>
    </TrackingPixel>
  );
}

const Count = ({ testID, text }: { testID: string; text: string }) => (
  <Text testID={testID} variant="caption" color="text-secondary" textAlign="center">
    {text}
  </Text>
);
