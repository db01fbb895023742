import { VStack } from "@/shared/components/layout/Stack";
import { OrderDeliveryLineItem } from "./OrderDeliveryLineItem";
import type { BoughtFromFragment, OrderPageLineItemFragment } from "./orderContents.generated";

interface Props {
  lineItems: readonly OrderPageLineItemFragment[];
  order: { id: string; reze: BoughtFromFragment | null };
  isDelivered: boolean;
}

export const DeliveryCardLineItemsList = ({ lineItems, ...props }: Props) => (
  <VStack gap="space-24">
    {lineItems.map((lineItem) => (
      <OrderDeliveryLineItem key={lineItem.id} lineItem={lineItem} {...props} />
    ))}
  </VStack>
);
