import { t } from "@/core/i18n/translator";
import { useFeedSectionContext as useLegacySectionContext } from "@/features/feed/legacy/sectionContext";
import { TrackDeliveryPrediction } from "@/features/orders/reports/TrackDeliveryPrediction";
import { TrackerMap } from "@/features/orders/tracker-map/TrackerMap";
import { placeOf } from "@/features/orders/tracker-map/trackerSelectors";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { AcceptedMetric } from "@/observability/metrics/acceptedMetrics";
import { useReturnsToApp } from "@/platform/appState";
import { Badge } from "@/shared/components/badge/Badge";
import { Box } from "@/shared/components/box/Box";
import { ElevatedBox } from "@/shared/components/box/ElevatedBox";
import { Icon } from "@/shared/components/icons/Icon";
import { Divider } from "@/shared/components/layout/Divider";
import { HStack, VStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { Touchable } from "@/shared/components/touchable/Touchable";
import { formatDeliveryHeadline, hasArrived, PICKUP_ORDER_TYPES } from "@/shop/orders/status/deliveryStatus";
import { ORDER_PAGE_CARD_LOOK } from "./cardLook";
import { DeliveryCardEmptyState } from "./DeliveryCardEmptyState";
import { getShippingMethod } from "./getShippingMethod";
import type { OrderContentsFragment, OrderPackageFragment } from "./orderContents.generated";
import { PromisedLineItems } from "./PromisedLineItems";
import { packedItems } from "./packedItems";

interface Props {
  delivery: OrderPackageFragment;
  order: NonNullable<OrderContentsFragment["order"]>;
  /** Tells the packages of one order apart. */
  badge?: string;
}

const MAP_HEIGHT = 136;

/** One package of an order: how far it is, and what is in it. */
export function DeliveryCard({ delivery, order, badge }: Props) {
  const navigation = useTovoNavigation();
  const { sectionId } = useLegacySectionContext().trackingValues;
  useReturnsToApp();
  const { status, deliveryMethodType, tracker } = delivery;
  const headline = formatDeliveryHeadline(delivery);
  const place = placeOf(tracker?.currentLocationDetails?.position);
  const lineItems = packedItems(delivery.deliveryLineItems);
  const isPickup = PICKUP_ORDER_TYPES.includes(deliveryMethodType);
  const shippingMethod = isPickup ? undefined : getShippingMethod(delivery, order, lineItems);
  return (
    <TrackDeliveryPrediction
      metric={AcceptedMetric.DeliveryCardPredictionRendered}
      brandedPromises={order.brandedPromises}
    >
      <ElevatedBox {...ORDER_PAGE_CARD_LOOK}>
        <Touchable
          accessibilityRole="button"
          accessibilityLabel={badge ? `${headline}, ${badge}` : headline}
          accessibilityHint={t("OrderManagement.DeliveryCard.A11yHint")}
          onPress={() =>
            navigation.navigate("Delivery", {
              deliveryId: delivery.id,
              hideOrderCard: true,
              referralSectionName: sectionId,
            })
          }
        >
          <HStack alignItems="center" gap="space-8" padding="space-16">
            <Text variant="bodyTitleLarge" flex={1}>
              {headline}
            </Text>
            {badge && <Badge variant="default" testID={`DeliveryCardBadge-${delivery.id}`} text={badge} />}
            <Icon name="bold-right-chevron" color="text" size="m" />
          </HStack>
          {place && (
            <Box height={MAP_HEIGHT} pointerEvents="none">
              <TrackerMap center={place} />
            </Box>
          )}
        </Touchable>
        <Divider variant="list_divider" />
        <VStack padding="space-16">
          {lineItems.length > 0 ? (
            <PromisedLineItems lineItems={lineItems} order={order} isDelivered={hasArrived(status)} />
          ) : (
            <DeliveryCardEmptyState
              order={order}
              hasTracking={hasArrived(status) || !!tracker?.trackingCode}
            />
          )}
        </VStack>
        {shippingMethod && (
          <>
            <Divider variant="list_divider" />
            <HStack padding="space-16" columnGap="space-8" flexWrap="wrap" justifyContent="space-between">
              <Text variant="bodySmall" color="text-secondary">
                {t("OrderDetails.Fulfillment.ShippingMethod")}
              </Text>
              <Text variant="bodySmall">{shippingMethod}</Text>
            </HStack>
          </>
        )}
      </ElevatedBox>
    </TrackDeliveryPrediction>
  );
}
