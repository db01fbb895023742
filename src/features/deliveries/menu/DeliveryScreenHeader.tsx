import { t } from "@/core/i18n/translator";
import { DeliveryProgressBar } from "@/features/orders/cards/DeliveryProgressBar";
import { IconButton } from "@/shared/components/buttons/IconButton";
import { HStack, VStack } from "@/shared/components/layout/Stack";
import { PlaceholderBox } from "@/shared/components/placeholder/PlaceholderBox";
import { ListSheet } from "@/shared/components/sheets/ListSheet";
import { Text } from "@/shared/components/text/Text";
import { formatDeliveryHeadline, formatDeliveryStatus } from "@/shop/orders/status/deliveryStatus";
import type { DeliveryHeaderFragment } from "./deliveryMenu.generated";
import { useDeliveryMenu } from "./useDeliveryMenu";

/** Whose package it is, how far it has come, and the menu of what can be done with it. */
export function DeliveryScreenHeader({ delivery }: { delivery: DeliveryHeaderFragment }) {
  const { status, deliveryMethodType, order } = delivery;
  const { toggleSheet, sheet } = useDeliveryMenu(delivery);
  const merchant = merchantOf(delivery);
  const headline = formatDeliveryHeadline(delivery);
  const statusText = formatDeliveryStatus(status, deliveryMethodType);
  return (
    <VStack gap="space-4" testID="DeliveryScreenHeader">
      <HStack gap="space-4" alignItems="flex-start">
        <VStack gap="space-4" flex={1}>
          {merchant && (
            <Text variant="bodyTitleSmall" color="text-secondary" testID="DeliveryMerchant">
              {merchant}
            </Text>
          )}
          <Text variant="headerBold" accessibilityRole="header">
            {headline}
          </Text>
        </VStack>
        <IconButton
          name="overflow"
          variant="tertiary"
          size="m"
          color="text"
          accessibilityLabel={t("DeliveryScreen.Header.OverflowMenu.ButtonA11yLabel")}
          onPress={toggleSheet}
        />
        <ListSheet {...sheet} />
      </HStack>
      <DeliveryProgressBar status={status} mode={order?.deliveryType ?? deliveryMethodType} />
      {statusText && statusText !== headline && (
        <Text variant="bodySmall" color="text-secondary">
          {statusText}
        </Text>
      )}
    </VStack>
  );
}

const merchantOf = ({ customName, sellerName, name, order, carrierInfo, tracker }: DeliveryHeaderFragment) =>
  [customName, sellerName, name, order?.reze?.name, carrierInfo?.name, tracker?.carrierInfo?.name]
    .map((each) => each?.trim())
    .find(Boolean);

export const DeliveryScreenHeaderSkeleton = () => (
  <VStack gap="space-8" testID="DeliveryScreenHeaderSkeleton">
    <HStack gap="space-4" justifyContent="space-between">
      <VStack gap="space-4" flexShrink={1}>
        <PlaceholderBox isText width={100} height={24} />
        <PlaceholderBox isText width={160} height={32} />
      </VStack>
      <PlaceholderBox width={32} height={32} borderRadius="radius-max" />
    </HStack>
    <PlaceholderBox height={8} />
    <HStack justifyContent="space-between">
      <PlaceholderBox isText width={100} height={20} />
      <PlaceholderBox isText width={120} height={20} />
    </HStack>
  </VStack>
);
