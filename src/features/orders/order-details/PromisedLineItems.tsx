import { getLineItemsGroups } from "@/features/orders/promise/getLineItemsGroups";
import { PromiseHeading } from "@/features/orders/promise/PromiseHeading";
import { Box } from "@/shared/components/box/Box";
import { VStack } from "@/shared/components/layout/Stack";
import { DeliveryCardLineItemsList } from "./DeliveryCardLineItemsList";
import type { OrderContentsFragment, OrderPageLineItemFragment } from "./orderContents.generated";

interface Props {
  lineItems: readonly OrderPageLineItemFragment[];
  order: NonNullable<OrderContentsFragment["order"]>;
  isDelivered: boolean;
}

/** Items of an order, below what was promised of their arrival. */
export function PromisedLineItems({ lineItems, order, isDelivered }: Props) {
  const groups = getLineItemsGroups(lineItems, order.brandedPromises);
  return (
    <VStack gap="space-16">
      {groups.map(({ promise, lineItems: covered }, index) => {
        // Several promises can cover the same items. Drawn below each, they would look bought as often.
        const isDrawnAbove = groups.findIndex((group) => group.lineItems[0] === covered[0]) < index;
        return (
          <Box key={promise?.id ?? ""} gap="space-12">
            {promise && <PromiseHeading promise={promise} orderId={order.id} brokerId={order.reze?.id} />}
            {!isDrawnAbove && (
              <DeliveryCardLineItemsList lineItems={covered} order={order} isDelivered={isDelivered} />
            )}
          </Box>
        );
      })}
    </VStack>
  );
}
