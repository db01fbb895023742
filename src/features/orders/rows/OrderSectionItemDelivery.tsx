import { OrderDeliveryType } from "@app/schema";
import { DeliveryProgressBar } from "@/features/orders/cards/DeliveryProgressBar";
import type { DeliveryInListFragment } from "@/features/orders/data/ordersList.generated";
import { VStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { formatDeliveryHeadline } from "@/shop/orders/status/deliveryStatus";

/** How far a package is. */
export const OrderSectionItemDelivery = ({ item }: { item: DeliveryInListFragment }) => (
  <VStack gap="space-2">
    <Text variant="bodyTitleLarge" marginTop="space-8">
      {formatDeliveryHeadline(item)}
    </Text>
    <DeliveryProgressBar status={item.status} mode={item.deliveryMethodType ?? OrderDeliveryType.delivery} />
  </VStack>
);
