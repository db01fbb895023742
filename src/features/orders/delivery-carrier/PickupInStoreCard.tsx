import { t } from "@/core/i18n/translator";
import { DELIVERY_CARD_LOOK } from "@/features/orders/delivery-screen/cardLook";
import { Box } from "@/shared/components/box/Box";
import { IconButton } from "@/shared/components/buttons/IconButton";
import { Icon } from "@/shared/components/icons/Icon";
import { HStack, VStack } from "@/shared/components/layout/Stack";
import { useMapsAppSelectionSheet } from "@/shared/components/maps-app/useMapsAppSelectionSheet";
import { Text } from "@/shared/components/text/Text";
import type { DeliveryCarrierFragment } from "./deliveryCarrier.generated";

/** Where the buyer fetches their order. */
// TODO(orders): a code for the counter.
export function PickupInStoreCard({ delivery: { pickupLocation } }: { delivery: DeliveryCarrierFragment }) {
  const { name, address } = pickupLocation ?? {};
  const { show } = useMapsAppSelectionSheet();
  if (!name && !address) return null;
  return (
    <Box {...DELIVERY_CARD_LOOK} padding="space-16" testID="PickupInStoreCard">
      <HStack gap="space-12" alignItems="center">
        <Icon name="map-pin-filled" size="l" color="text" />
        <VStack flex={1}>
          <Text variant="caption" color="text-tertiary">
            {t("DeliveryScreen.Pickup.Title")}
          </Text>
          {!!name && <Text variant="bodyTitleSmall">{name}</Text>}
          {!!address && (
            <Text variant="bodySmall" color="text-secondary">
              {address}
            </Text>
          )}
        </VStack>
        {!!address && (
          <IconButton
            name="location-arrow"
            variant="text"
            color="text"
            accessibilityLabel={t("DeliveryScreen.Pickup.Map")}
            onPress={() => void show({ address })}
          />
        )}
      </HStack>
    </Box>
  );
}
