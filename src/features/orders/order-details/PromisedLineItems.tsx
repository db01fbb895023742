import { getLineItemsGroups } from "@/features/orders/promise/getLineItemsGroups";
import { PromiseHeading } from "@/features/orders/promise/PromiseHeading";
import { Box } from "@/shared/components/box/Box";
import { VStack } from "@/shared/components/layout/Stack";
import { DeliveryCardLineItemsList } from "./DeliveryCardLineItemsList";
import type { OrderContentsFragment, OrderPageLineItemFragment } from "./orderContents.generated";

interface Props {
  lineItems: readonly OrderPageLineItemFragment[];
  order: NonNullable<OrderContentsFragment["order"]>;
}

/** Items of an order, below what was promised of their arrival. */
export const PromisedLineItems = ({ lineItems, order }: Props) => (
  <VStack gap="space-16">
    {getLineItemsGroups(lineItems, order.brandedPromises).map(({ promise, lineItems: covered }) => (
      <Box key={promise?.id ?? ""}>
        {promise && <PromiseHeading promise={promise} orderId={order.id} brokerId={order.reze?.id} />}
        <DeliveryCardLineItemsList lineItems={covered} order={order} />
      </Box>
    ))}
  </VStack>
);
