import { Dimensions } from "react-native";
import { TrackingPixel } from "@/analytics/impressions/TrackingPixel";
import { useImpression } from "@/analytics/impressions/useImpression";
import { OrderEntityType } from "@/analytics/vocabulary";
import { t } from "@/core/i18n/translator";
import { DELIVERY_CARD_LOOK } from "@/features/deliveries/screen/cardLook";
import {
  getPickupInstructions,
  OrderConfirmationPickupInstructionLine,
} from "@/features/orders/confirmation/pickupInstructions";
import { CorvaneGID } from "@/navigation/links/globalIds";
import { QrCode } from "@/platform/QrCode";
import { Box } from "@/shared/components/box/Box";
import { Button } from "@/shared/components/buttons/Button";
import { IconButton } from "@/shared/components/buttons/IconButton";
import { HStack, VStack } from "@/shared/components/layout/Stack";
import { useMapsAppSelectionSheet } from "@/shared/components/maps-app/useMapsAppSelectionSheet";
import { useSheet } from "@/shared/components/sheets/useSheet";
import { Text } from "@/shared/components/text/Text";
import { useTextScaleSettings } from "@/shared/components/text-scale/textScale";
import { hasArrived } from "@/shop/orders/status/deliveryStatus";
import type { DeliveryCarrierFragment } from "./deliveryCarrier.generated";

/** The phone isn't turned at the counter: the code keeps the size that it first had. */
const QR_SIDE = Math.min(0.4 * Dimensions.get("window").width, 400);

/** Where the buyer fetches their order, and what they show at the counter. */
export function PickupInStoreCard({ delivery }: { delivery: DeliveryCarrierFragment }) {
  const { id, status, pickupLocation, order } = delivery;
  const { name, address } = pickupLocation ?? {};
  const { show } = useMapsAppSelectionSheet();
  const reportSeen = useImpression(() => ({
    type: "order_entity_impression",
    entityId: id,
    entityType: OrderEntityType.Delivery,
    sectionId: "pickup_in_store_card",
    yPos: -1,
  }));
  if (!name && !address) return null;
  const isWaiting = !hasArrived(status);
  return (
    <TrackingPixel id={`${id}-pickup-in-store-card`} onImpression={reportSeen}>
      <Box {...DELIVERY_CARD_LOOK} padding="space-16" gap="space-16" testID="PickupInStoreCard">
        <HStack gap="space-12" alignItems="flex-start">
          <VStack flex={1}>
            {isWaiting && (
              <Text variant="caption" color="text-tertiary">
                {t("DeliveryScreen.Pickup.Title")}
              </Text>
            )}
            {!!name && <Text variant="bodyTitleSmall">{name}</Text>}
            {!!address && (
              <Text variant="bodySmall" color="text-secondary">
                {address}
              </Text>
            )}
          </VStack>
          {!!address && (
            <IconButton
              name="map-pin"
              variant="tertiary"
              size="m"
              color="text"
              accessibilityLabel={t("DeliveryScreen.Pickup.Map")}
              onPress={() => void show({ address })}
            />
          )}
        </HStack>
        {order && isWaiting && <CounterCode order={order} location={name} />}
      </Box>
    </TrackingPixel>
  );
}

interface CodeProps {
  order: NonNullable<DeliveryCarrierFragment["order"]>;
  location: string | null | undefined;
}

/** Names the order to the store's scanner, and to whoever has none. */
function CounterCode({ order: { id, corvaneOrderId, orderNumber }, location }: CodeProps) {
  const showSheet = useSheet();
  const { isAccessibleFontScale } = useTextScaleSettings();
  const explain = () =>
    showSheet(
      () => (
        <VStack gap="space-12" paddingHorizontal="screen-margin">
          {getPickupInstructions(location).map((instruction) => (
            <OrderConfirmationPickupInstructionLine
              key={instruction.iconName}
              iconColor="text-secondary"
              iconSize="m"
              {...instruction}
            />
          ))}
        </VStack>
      ),
      { header: { title: t("Checkout.OrderConfirmation.OrderDetails.PickUpInstructions.Title") } },
    );
  return (
    <VStack gap="space-12" alignItems="center">
      <QrCode
        value={CorvaneGID.order(corvaneOrderId ?? id).URI}
        size={QR_SIDE}
        accessibilityLabel={t("DeliveryScreen.Pickup.CodeA11yLabel")}
      />
      {!!orderNumber && (
        <Text variant="bodySmall" color="text-secondary" textAlign="center">
          {t("DeliveryScreen.Pickup.OrderNumber", { orderNumber })}
        </Text>
      )}
      <Box width={isAccessibleFontScale ? "100%" : QR_SIDE}>
        <Button variant="tertiary" text={t("DeliveryScreen.Pickup.HowTo")} onPress={explain} />
      </Box>
    </VStack>
  );
}
