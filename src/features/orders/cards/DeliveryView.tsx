import { TrackingPixel } from "@/analytics/impressions/TrackingPixel";
import { avatarSize } from "@/shared/components/avatar/avatarSizes";
import { MerchantAvatar } from "@/shared/components/avatar/MerchantAvatar";
import { Box } from "@/shared/components/box/Box";
import { ElevatedBox } from "@/shared/components/box/ElevatedBox";
import { HStack, VStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { Touchable } from "@/shared/components/touchable/Touchable";
import { cardLook } from "@/shop/orders/cardLook";
import { PackagePicture } from "@/shop/orders/PackagePicture";
import { CarrierAvatar } from "./CarrierAvatar";
import { DeliveryProgressBar } from "./DeliveryProgressBar";
import { type DeliveryInFeed, useDeliveryInFeed } from "./useDeliveryInFeed";

/** A package with its way so far. */
export function DeliveryView(props: DeliveryInFeed) {
  const { title, subtitle, accessibilityLabel, pixel, open } = useDeliveryInFeed(props);
  const { item, delivery } = props;
  const { order, tracker, status, deliveryMethodType } = delivery;
  const carrier = tracker?.carrierInfo;
  return (
    <TrackingPixel {...pixel}>
      <Touchable isListItem accessibilityRole="button" accessibilityLabel={accessibilityLabel} onPress={open}>
        <ElevatedBox {...cardLook}>
          <VStack gap="space-8" padding="card-padding">
            <HStack alignItems="center" gap="space-12">
              {order?.reze ? (
                <MerchantAvatar image={order.reze.visualTheme?.logoImage} rezeName={order.reze.name} />
              ) : (
                <PackagePicture size={avatarSize.m} borderRadius="radius-12" />
              )}
              <Box flex={1}>
                <Text variant="bodyTitleLarge">{subtitle}</Text>
                <Text variant="bodySmall" color="text-secondary" numberOfLines={2}>
                  {title}
                </Text>
              </Box>
              {carrier && (
                <CarrierAvatar carrier={carrier} size="s" reportElementArgs={{ yPos: item.yPos }} />
              )}
            </HStack>
            <DeliveryProgressBar status={status} mode={deliveryMethodType} />
          </VStack>
        </ElevatedBox>
      </Touchable>
    </TrackingPixel>
  );
}
